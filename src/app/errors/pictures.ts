import { site } from '#art';

/** Where the pictures of the error page lie: with the service at first, then in this page. */
export const errorPictures = {
  artwork: site.images.errorArtwork,
  retry: site.images.retry,
  missions: site.images.missions,
};

/**
 * Keeps them for the moment when the service cannot be reached: then not even a cached file may be shown. A network's
 * filter may give a page in place of a picture.
 */
export async function keepErrorPictures() {
  document.fonts.load('bold 32px Lato').catch(() => {}); // another one stands in
  for (const name of Object.keys(errorPictures) as (keyof typeof errorPictures)[]) {
    const file = await fetch(errorPictures[name])
      .then((answer) => answer.blob())
      .catch(() => undefined);
    if (file?.type.startsWith('image/')) errorPictures[name] = URL.createObjectURL(file);
  }
}
