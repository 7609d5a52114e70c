// Writes the smart basket's two sounds: node tools/artwork/sounds.mjs
import fs from 'node:fs';

const RATE = 22_050;
const folder = `${import.meta.dirname}/../../packages/kad-module-smart-cart/src/smart-basket/feedback`;

/** A soft bell that is struck at `start`. */
function bell(hertz, start, time) {
  const age = time - start;
  if (age < 0) return 0;
  const phase = 2 * Math.PI * hertz * age;
  return Math.min(age / 0.004, 1) * Math.exp(-13 * age) * (Math.sin(phase) + 0.2 * Math.sin(2 * phase));
}

/** A falling pop. */
const pop = (time) =>
  Math.min(time / 0.005, 1) * Math.exp(-24 * time) * Math.sin(2 * Math.PI * 52 * -Math.exp(-11 * time));

/** Mono PCM with 16 bits. */
function write(name, seconds, wave) {
  const samples = Int16Array.from({ length: RATE * seconds }, (_, index) => 9000 * wave(index / RATE));
  const header = Buffer.alloc(44);
  header.write('RIFF');
  header.writeUInt32LE(36 + samples.byteLength, 4);
  header.write('WAVEfmt ', 8);
  header.writeUInt32LE(16, 16);
  header.writeUInt16LE(1, 20);
  header.writeUInt16LE(1, 22);
  header.writeUInt32LE(RATE, 24);
  header.writeUInt32LE(2 * RATE, 28);
  header.writeUInt16LE(2, 32);
  header.writeUInt16LE(16, 34);
  header.write('data', 36);
  header.writeUInt32LE(samples.byteLength, 40);
  fs.writeFileSync(`${folder}/${name}`, Buffer.concat([header, Buffer.from(samples.buffer)]));
}

write('cart.wav', 0.5, (time) => bell(784, 0, time) + bell(1175, 0.09, time));
write('dismiss.wav', 0.24, pop);
