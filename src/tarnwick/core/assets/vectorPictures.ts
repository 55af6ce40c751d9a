/** Pictures that the browser has read, by their percent-encoded text: views share the kit's icons and shapes. */
const pictures = new Map<string, HTMLImageElement>();

const addressOf = (encodedSvg: string) => `data:image/svg+xml;utf8,${encodedSvg}`;

/** Reads a vector picture ahead, so that it can be drawn in the very frame that asks for it. */
export async function readVectorPicture(encodedSvg: string) {
  if (pictures.has(encodedSvg)) return;
  const picture = new Image();
  picture.src = addressOf(encodedSvg);
  await picture.decode().then(
    () => pictures.set(encodedSvg, picture),
    () => {}, // one that cannot be read stays empty on the stage
  );
}

/** Hands over the picture: at once if it was read ahead, else when the browser has read it. */
export function withVectorPicture(encodedSvg: string, use: (picture: HTMLImageElement) => void) {
  const known = pictures.get(encodedSvg);
  if (known) return use(known);
  const picture = new Image();
  picture.onload = () => use(picture);
  picture.src = addressOf(encodedSvg);
}
