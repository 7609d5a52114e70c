declare module '*.wav' {
  const file: import('./types').SoundFile;
  export default file;
}
