/*! Icons: Font Awesome Free by Fonticons, CC BY 4.0 */
import {
  faArrowRight,
  faCaretDown,
  faChartColumn,
  faChartLine,
  faChevronLeft,
  faChevronRight,
  faCircleExclamation,
  faCircleInfo,
  faCirclePlay,
  faCircleUser,
  faClipboardList,
  faClockRotateLeft,
  faCopy,
  faDownload,
  faFlag,
  faGraduationCap,
  faHouse,
  faImagePortrait,
  faListUl,
  faMagnifyingGlass,
  faPencil,
  faPerson,
  faPlus,
  faQuestion,
  faRightFromBracket,
  faRocket,
  faTrash,
  faTrophy,
  faUpRightFromSquare,
  faUser,
  faUsers,
  faVolumeHigh,
  faXmark,
  type IconDefinition,
} from '@fortawesome/free-solid-svg-icons';
import type { ReactNode } from 'react';
import { css, cx } from '../../core_styles/style';

type Sign = Pick<IconDefinition, 'icon'>;

/** A sheet with a rosette. */
const certificate: Sign = {
  icon: [
    24,
    24,
    [],
    '',
    'M8.5 0H15v7h7v15a2 2 0 0 1-2 2h-8.5v-5.5A6.3 6.3 0 0 0 6.5 7.8V2a2 2 0 0 1 2-2zM16.4 0L22 5.6h-5.6zM7.3 9a5 5 0 1 0 0 10 5 5 0 0 0 0-10zm0 3a2 2 0 1 1 0 4 2 2 0 0 1 0-4zM4.5 19.3V24l2.8-1.5L10.1 24v-4.7a6.5 6.5 0 0 1-5.6 0z',
  ],
};

/** Signs of one colour, by name. */
const icons = {
  'arrow-right': faArrowRight,
  'caret-down': faCaretDown,
  'chart-bar': faChartColumn,
  'chart-line': faChartLine,
  'chevron-left': faChevronLeft,
  'chevron-right': faChevronRight,
  'clipboard-list-check': faClipboardList,
  close: faXmark,
  copy: faCopy,
  download: faDownload,
  'exclamation-circle': faCircleExclamation,
  'external-link': faUpRightFromSquare,
  'file-certificate': certificate,
  flag: faFlag,
  'graduation-cap': faGraduationCap,
  history: faClockRotateLeft,
  home: faHouse,
  'info-square': faCircleInfo,
  'list-ul': faListUl,
  male: faPerson,
  pencil: faPencil,
  'play-circle': faCirclePlay,
  plus: faPlus,
  portrait: faImagePortrait,
  question: faQuestion,
  rocket: faRocket,
  search: faMagnifyingGlass,
  'sign-out': faRightFromBracket,
  trash: faTrash,
  trophy: faTrophy,
  user: faUser,
  'user-circle': faCircleUser,
  users: faUsers,
  'volume-up': faVolumeHigh,
} satisfies Record<string, Sign>;
export type IconName = keyof typeof icons;

const sizes = { xs: '0.75em', sm: '0.875em', lg: '1.33em', '2x': '2em' };
const sign = css({ flex: 'none', width: '1.25em', height: '1em', fill: 'currentcolor', overflow: 'visible' });
const mirrored = css({ transform: 'scaleX(-1)' });

type IconProps = {
  iconName: IconName;
  size?: keyof typeof sizes;
  color?: string;
  flip?: 'horizontal';
  className?: string;
};

/** Says nothing to a screen reader: the words stand beside it, or in the label of the button around it. */
export function FaIcon({ iconName, size, color, flip, className }: IconProps) {
  const [width, height, , , path] = icons[iconName].icon;
  return (
    <svg
      className={cx(sign, flip && mirrored, className)}
      style={{ color, fontSize: size && sizes[size] }}
      viewBox={`0 0 ${width} ${height}`}
      aria-hidden="true"
    >
      <path d={[path].flat().join('')} />
    </svg>
  );
}

const row = css({ display: 'inline-flex', alignItems: 'center', gap: 8 });

type LabeledProps = { label: ReactNode; children: ReactNode; className?: string };
export const LabeledIcon = ({ label, children, className }: LabeledProps) => (
  <span className={cx(row, className)}>
    {children}
    {label}
  </span>
);

export const LabeledFAIcon = ({ label, className, ...icon }: IconProps & { label: ReactNode }) => (
  <LabeledIcon label={label} className={className}>
    <FaIcon {...icon} />
  </LabeledIcon>
);
