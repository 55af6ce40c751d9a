import { site } from '#art';

export const { errorArtwork, retry: retryIcon, missions: missionsIcon } = site.images;

/** Kept for the moment when the service cannot be reached: then nothing can be fetched any more. */
let kept: HTMLImageElement[] = [];

export function keepErrorPictures() {
  document.fonts.load('bold 32px Lato');
  kept = [errorArtwork, retryIcon, missionsIcon].map((address) =>
    Object.assign(new Image(), { src: address }),
  );
  return kept;
}
