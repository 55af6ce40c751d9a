import { useEffect, useRef, useState } from 'react';
import { Surroundings } from '../../app/engineView';
import { FilmWait } from '../../app/FilmWait';
import { css } from '../../core_styles/style';
import { MISSIONS_COLOUR } from '../../core_styles/theme';
import { loadCode } from '../../loadCode';
import { VIDEO_FOLDER } from '../../settings';
import { useMarkSeen } from './seenBefore';

/** Where the streamed film of that name lies. */
export const vodFolder = (name: string) => `${VIDEO_FOLDER}/${name}/Default/HLS/${name}.m3u8`;

const cover = css({
  position: 'absolute',
  top: 0,
  left: 0,
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  width: '100%',
  height: '100%',
  overflow: 'hidden',
  background: '#12365c',
  color: 'white',
});

/** As large as the window lets it be: all films have this shape. */
const film = css({ position: 'relative', width: 'min(100%, 100vh * 16 / 9)', aspectRatio: '16 / 9' });

const invitation = css({
  position: 'absolute',
  width: 180,
  height: 180,
  padding: 0,
  border: '8px solid white',
  borderRadius: '50%',
  background: MISSIONS_COLOUR,
  cursor: 'pointer',
  transition: 'transform 0.2s',
  '&:hover': { transform: 'scale(1.08)' },
  '&:focus-visible': { outline: '6px solid #ffc93c' },
});

const HLS = 'application/vnd.apple.mpegurl';

/** Plays the stream by itself or, where the browser cannot, with a player that loads for it. */
async function attach(video: HTMLVideoElement, source: string, onFailed: () => void) {
  if (video.canPlayType(HLS)) {
    video.src = source;
    return () => {
      video.removeAttribute('src');
      video.load(); // or it would go on loading beside the next film
    };
  }
  const { default: Hls } = await loadCode(() => import('hls.js/light'));
  if (!Hls.isSupported()) return onFailed();
  const player = new Hls();
  player.on(Hls.Events.ERROR, (_, { fatal }) => fatal && onFailed());
  player.loadSource(source);
  player.attachMedia(video);
  return () => player.destroy();
}

type Props = {
  source: string;
  onEnded: () => void;
  /** A film that cannot be shown holds nobody up. */
  onFailed?: () => void;
};

export function Video({ source, onEnded, onFailed = onEnded }: Props) {
  const video = useRef<HTMLVideoElement>(null);
  const fail = useRef(onFailed);
  fail.current = onFailed;
  const [isInvited, setIsInvited] = useState(false);
  const [attempt, setAttempt] = useState(1);
  const play = () =>
    video.current?.play().catch(({ name }: Error) => {
      if (name === 'NotAllowedError') setIsInvited(true); // browsers want a click before they let a film speak
    });
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another film or attempt begins anew
  useEffect(() => {
    const element = video.current;
    if (!element) return;
    const failHere = () => element.isConnected && fail.current(); // who has left is not led on
    const player = attach(element, source, failHere);
    player.then(play, failHere);
    return () => void player.then((release) => release?.());
  }, [source, attempt]);
  return (
    <div className={cover}>
      <Surroundings stage={video} />
      {/* biome-ignore lint/a11y/useMediaCaption: the films come without captions */}
      <video
        key={`${attempt} ${source}`} // what lets go of the last one leaves the next alone
        ref={video}
        controls
        playsInline
        className={film}
        onPlay={() => setIsInvited(false)}
        onEnded={onEnded}
        onError={onFailed}
      />
      {isInvited ? (
        <button type="button" className={invitation} aria-label="Play the film" onClick={play}>
          <svg viewBox="0 0 100 100" aria-hidden="true">
            <path d="M38 28v44l38-22Z" fill="#fff" stroke="#fff" strokeWidth="6" strokeLinejoin="round" />
          </svg>
        </button>
      ) : (
        <FilmWait
          film={video}
          startsByItself
          onTryAgain={() => setAttempt(attempt + 1)}
          onContinue={onFailed}
        />
      )}
    </div>
  );
}

/** The introduction counts as seen once its last film has been watched to the end. */
export function VideoWithMarkSeenOnEnd({ source, onEnded }: Pick<Props, 'source' | 'onEnded'>) {
  const markSeen = useMarkSeen();
  const finish = () => {
    markSeen('JOURNEY_INTRO');
    onEnded();
  };
  return <Video source={source} onEnded={finish} onFailed={onEnded} />;
}
