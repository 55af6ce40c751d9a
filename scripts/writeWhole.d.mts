export function patiently(work: () => void): void;
export function writeWhole(file: string, bytes: string | Uint8Array): void;
