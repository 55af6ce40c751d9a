import { type ReactNode, useEffect, useState } from 'react';
import { css, cx } from '../../core_styles/style';
import { TRIES, untilAwake } from '../../sleep';
import { defaultFonts } from './styles/palette';

/** An image's address, or a colour as hexadecimal digits. */
type BackgroundValue = { image: string } | { colour: string };
type Props = { background: BackgroundValue; dark: boolean; children: ReactNode };

const commonStyles = css({ fontFamily: defaultFonts });
const shade = 'linear-gradient(0deg, rgba(0, 0, 0, 0.8), rgba(0, 0, 0, 0.5) 50%), ';

const backgroundCss = (dark: boolean, address: string) =>
  cx(
    commonStyles,
    css({
      position: 'fixed',
      top: 0,
      left: 0,
      width: '100%',
      height: '100%',
      paddingBottom: 0,
      overflowX: 'hidden',
      overflowY: 'auto',
      background: `${dark ? shade : ''}url("${address}") center / cover no-repeat fixed`,
    }),
  );
const backgroundColor = (colour: string) => cx(commonStyles, css({ backgroundColor: `#${colour}` }));

/**
 * What makes a new address of the picture's own whenever it has not come, since browsers do not ask again for the old one:
 * a few times, and when the network is back.
 */
function useAttempt(image?: string) {
  const [attempt, setAttempt] = useState(0);
  useEffect(() => {
    if (!image) return;
    const tryAgain = () => setAttempt(attempt + 1);
    const picture = new Image();
    picture.onerror = () => {
      addEventListener('online', tryAgain, { once: true });
      if (attempt < TRIES - 1) untilAwake(attempt + 1).then(tryAgain);
    };
    picture.src = image;
    return () => {
      picture.onerror = null;
      removeEventListener('online', tryAgain);
    };
  }, [image, attempt]);
  return attempt > 0 ? `#${attempt}` : '';
}

/** The layer behind a student's page. The page scrolls inside it; the picture stays. */
export function BackgroundComponent({ background, dark, children }: Props) {
  const attempt = useAttempt('image' in background ? background.image : undefined);
  return 'image' in background ? (
    <div id="backgroundComponentSrc" className={backgroundCss(dark, background.image + attempt)}>
      {children}
    </div>
  ) : (
    <div id="backgroundComponentColor" className={backgroundColor(background.colour)}>
      {children}
    </div>
  );
}
