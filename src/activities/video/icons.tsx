/** The signs of the film player, in the colour of its text. */
import type { ReactNode } from 'react';
import { line } from '../../core_styles/icons/glyphs';
import { MISSIONS_COLOUR } from '../../core_styles/theme';

type Props = { className: string; children: ReactNode };
const Icon = ({ className, children }: Props) => (
  <svg className={className} viewBox="0 0 100 100" aria-hidden="true" fill="currentColor">
    {children}
  </svg>
);
const disc = (
  <>
    <circle cx="50" cy="50" r="48" fill={MISSIONS_COLOUR} />
    <circle cx="50" cy="50" r="46" fill="none" stroke="currentColor" strokeWidth="5" />
  </>
);
export const PlayIcon = () => (
  <Icon className="VPIcons-play">
    {disc}
    <path d="M38 30Q38 24 43 27L73 46Q78 50 73 54L43 73Q38 76 38 70Z" />
  </Icon>
);
export const PauseIcon = () => (
  <Icon className="VPIcons-pause">
    {disc}
    <rect x="31" y="28" width="14" height="44" rx="4" />
    <rect x="55" y="28" width="14" height="44" rx="4" />
  </Icon>
);

const speaker = <path d="M6 38H22L42 20Q48 16 48 24V76Q48 84 42 80L22 62H6Q2 62 2 58V42Q2 38 6 38Z" />;
const waves = ['M60 40Q66 50 60 60', 'M71 30Q83 50 71 70', 'M82 20Q100 50 82 80'];
const Loud = ({ className, count }: { className: string; count: number }) => (
  <Icon className={className}>
    {speaker}
    {line(waves.slice(0, count).join(''), 8)}
  </Icon>
);
const VolumeDown = () => <Loud className="VPIcons-volumeDown" count={1} />;
const VolumeCenter = () => <Loud className="VPIcons-volumeDown" count={2} />;
const VolumeUp = () => <Loud className="VPIcons-volumeUp" count={3} />;
const VolumeMute = () => (
  <Icon className="VPIcons-volumeMute">
    {speaker}
    {line('M64 38L88 62M88 38L64 62', 8)}
  </Icon>
);

export function VolumeIcon({ volume, muted }: { volume: number; muted: boolean }) {
  if (muted) return <VolumeMute />;
  if (volume < 0.33) return <VolumeDown />;
  return volume > 0.66 ? <VolumeUp /> : <VolumeCenter />;
}

/** A film camera, for the toolbar. */
export const VideoToolbarIcon = () => (
  <svg
    className="Video-toolbarIcon"
    viewBox="0 0 500.35 310.22"
    aria-hidden="true"
    fill="none"
    stroke="white"
    strokeWidth="30"
    strokeLinejoin="round"
  >
    <rect x="15" y="15" width="330" height="280" rx="45" />
    <path d="M345 125L485 45V265L345 185" />
  </svg>
);
