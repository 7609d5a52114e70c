import { type AudioRecorder, PROGRESS_INTERVAL_MS, type Recording, type RecordingProgress } from './types';

const openMicrophone = () => navigator.mediaDevices.getUserMedia({ audio: { channelCount: 1 } });

function closeMicrophone(microphone: MediaStream) {
  for (const track of microphone.getTracks()) track.stop();
}

/** The file has whichever format the browser records in. */
export const audioRecorder: AudioRecorder = {
  async requestPermission() {
    const permission = await navigator.permissions?.query({ name: 'microphone' }).catch(() => undefined);
    if (permission?.state === 'granted') return true;
    try {
      // A browser asks only when the microphone is opened.
      closeMicrophone(await openMicrophone());
      return true;
    } catch (error) {
      // Without a microphone the customer hears the same as after a refusal, not nothing.
      if (error instanceof DOMException && ['NotAllowedError', 'NotFoundError'].includes(error.name)) return false;
      throw error;
    }
  },

  async start(onProgress) {
    const microphone = await openMicrophone();
    try {
      return record(microphone, onProgress);
    } catch (error) {
      closeMicrophone(microphone);
      throw error;
    }
  },
};

function record(microphone: MediaStream, onProgress: (progress: RecordingProgress) => void): Recording {
  const recorder = new MediaRecorder(microphone);
  // Without a time slice the whole recording comes at once, also when the microphone is unplugged.
  const recorded = new Promise<Blob>((resolve) => {
    recorder.ondataavailable = ({ data }) => resolve(data);
  });
  recorder.start();

  const audio = new AudioContext();
  const analyser = audio.createAnalyser();
  audio.createMediaStreamSource(microphone).connect(analyser);
  const samples = new Float32Array(analyser.fftSize);
  const startedAt = performance.now();
  const timer = setInterval(() => {
    analyser.getFloatTimeDomainData(samples);
    const power = samples.reduce((sum, sample) => sum + sample * sample, 0) / samples.length;
    onProgress({ positionMs: performance.now() - startedAt, metering: 10 * Math.log10(power) });
  }, PROGRESS_INTERVAL_MS);

  return {
    async stop() {
      clearInterval(timer);
      recorder.stop();
      closeMicrophone(microphone);
      audio.close();
      const file = await recorded;
      return file.size > 0 ? URL.createObjectURL(file) : undefined;
    },
  };
}
