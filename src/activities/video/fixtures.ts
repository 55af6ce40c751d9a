const RATE = 8000;
const HEAD = 44;

/** A silent recording: a film without pictures that every browser plays, whatever films it knows. */
export function silentFilm(seconds: number) {
  const file = new Uint8Array(HEAD + seconds * RATE).fill(128, HEAD);
  const head = new DataView(file.buffer);
  const write = (at: number, letters: string) => file.set(new TextEncoder().encode(letters), at);
  write(0, 'RIFF');
  head.setUint32(4, file.length - 8, true);
  write(8, 'WAVEfmt ');
  head.setUint32(16, 16, true);
  head.setUint16(20, 1, true); // plain samples
  head.setUint16(22, 1, true); // one channel
  head.setUint32(24, RATE, true);
  head.setUint32(28, RATE, true); // bytes a second
  head.setUint16(32, 1, true);
  head.setUint16(34, 8, true); // bits a sample
  write(36, 'data');
  head.setUint32(40, file.length - HEAD, true);
  return file;
}
