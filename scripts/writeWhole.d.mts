export function writeWhole(file: string, bytes: string | Uint8Array): void;
