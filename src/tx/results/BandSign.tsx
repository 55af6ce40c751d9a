import type { ReactNode } from 'react';
import { colours, deep } from '../theme';
import type { StudentMissionStatus } from './attempts';
import { bands } from './passrate';

/** Each band has a shape of its own: they differ at 16 px and on a grey printout. */
const shapes: Partial<Record<StudentMissionStatus, ReactNode>> = {
  PROFICIENT: (
    <>
      <circle cx="12" cy="12" r="10" fill={colours.green} stroke={deep.green} />
      <path
        d="M7.5 12.4l3.2 3.2 6-6.6"
        fill="none"
        stroke={deep.green}
        strokeWidth="2.4"
        strokeLinecap="round"
      />
    </>
  ),
  NEAR_PROFICIENT: <path d="M12 2.6l9.4 9.4-9.4 9.4L2.6 12z" fill={colours.orange} stroke={deep.orange} />,
  WORKING_TOWARDS: <path d="M12 3l10 17.6H2z" fill={colours.red} stroke={deep.red} />,
};

type Props = {
  status: StudentMissionStatus;
  className?: string;
  size?: number /** Its name stands beside it. */;
  isNamed?: boolean;
};

/** The sign of a band. What has no result yet has none, and keeps its place. */
export function BandSign({ status, className, size, isNamed = false }: Props) {
  const name = bands.find((band) => band.status === status)?.name;
  return (
    <svg
      className={className}
      width={size}
      height={size}
      viewBox="0 0 24 24"
      strokeWidth="1.5"
      strokeLinejoin="round"
      role={name && !isNamed ? 'img' : undefined}
      aria-label={isNamed ? undefined : name}
      aria-hidden={!name || isNamed}
    >
      {shapes[status]}
    </svg>
  );
}
