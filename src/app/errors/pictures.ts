import { site } from '#art';

/** Where the pictures of the error page lie: with the service at first, then in this page. */
export const errorPictures = {
  artwork: site.images.errorArtwork,
  retry: site.images.retry,
  missions: site.images.missions,
};

/** Keeps them for the moment when the service cannot be reached: then not even a cached file may be shown. */
export async function keepErrorPictures() {
  document.fonts.load('bold 32px Lato');
  for (const name of Object.keys(errorPictures) as (keyof typeof errorPictures)[]) {
    const answer = await fetch(errorPictures[name]).catch(() => undefined);
    if (answer?.ok) errorPictures[name] = URL.createObjectURL(await answer.blob());
  }
}
