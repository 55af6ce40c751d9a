/** How a mission came to a student, in signs of one colour: their colour and size are the page's. */
import { css, cx } from '../../core_styles/style';
import { colours } from '../theme';

const drawings = {
  Calendar:
    'M6.5 2.5V1.2a1.2 1.2 0 0 1 2.4 0V2.5H20.1V1.2a1.2 1.2 0 0 1 2.4 0V2.5H24a2 2 0 0 1 2 2V22a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V4.5a2 2 0 0 1 2-2ZM4.6 7.8V8.8H24.4V7.8ZM5.2 10.6v2.6h2.6v-2.6zM9.2 10.6v2.6h2.6v-2.6zM13.2 10.6v2.6h2.6v-2.6zM17.2 10.6v2.6h2.6v-2.6zM21.2 10.6v2.6h2.6v-2.6zM5.2 14.8v2.6h2.6v-2.6zM9.2 14.8v2.6h2.6v-2.6zM13.2 14.8v2.6h2.6v-2.6zM17.2 14.8v2.6h2.6v-2.6zM21.2 14.8v2.6h2.6v-2.6zM5.2 19.0v2.6h2.6v-2.6zM9.2 19.0v2.6h2.6v-2.6zM13.2 19.0v2.6h2.6v-2.6zM17.2 19.0v2.6h2.6v-2.6z',
  InLearningSequence:
    'M10.5 2.5A1.5 1.5 0 0 1 12 1h5a1.5 1.5 0 0 1 1.5 1.5H22a2 2 0 0 1 2 2V22a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2V4.5a2 2 0 0 1 2-2ZM10.3 4.2V6H18.7V4.2ZM13.2 19.8L20.3 12.4L18.6 10.7L13.2 16.3L10.7 13.8L9 15.5Z',
  TeacherAssigned:
    'M10.5 0.5a5.3 5.3 0 1 1 0 10.6a5.3 5.3 0 1 1 0-10.6ZM1 24V20a7 7 0 0 1 7-7h5a7 7 0 0 1 4.3 1.5L12.3 19.5L11.5 24ZM13.5 24L14.4 19.9L22.4 11.9L25.6 15.1L17.6 23.1ZM23.4 10.9L24.6 9.7a1.3 1.3 0 0 1 1.8 0L27.8 11.1a1.3 1.3 0 0 1 0 1.8L26.6 14.1Z',
  TeacherScheduled:
    'M16 0h2v1.6h5V0h2v1.6h2a1.5 1.5 0 0 1 1.5 1.5V14a1.5 1.5 0 0 1-1.5 1.5H14a1.5 1.5 0 0 1-1.5-1.5V3.1A1.5 1.5 0 0 1 14 1.6h2zM14.3 5.6v2.2h2.2V5.6zm3.4 0v2.2h2.2V5.6zm3.4 0v2.2h2.2V5.6zm3.4 0v2.2h2.2V5.6zM14.3 8.8V11h2.2V8.8zm3.4 0V11h2.2V8.8zm3.4 0V11h2.2V8.8zm3.4 0V11h2.2V8.8zM14.3 12v2.2h2.2V12zm3.4 0v2.2h2.2V12zm3.4 0v2.2h2.2V12z M3 10.8a3.6 3.6 0 1 1 7.2 0a3.6 3.6 0 1 1 -7.2 0Z M0 24v-2.6a5.6 5.6 0 0 1 5.6-5.6h2a5.6 5.6 0 0 1 2.6.7l-2.9 3.6L6.6 24z M8.4 24l.6-2.9 4.2-4.2 2.3 2.3L11.3 23.4z',
};

const sign = css({ width: '2rem', height: '1.66rem', fill: colours.blue, verticalAlign: 'middle' });

type Props = { className?: string /** What it says to those who do not see it. */; label?: string };

const icon =
  (name: keyof typeof drawings) =>
  ({ className, label }: Props) => (
    <svg
      className={cx(sign, className)}
      viewBox="0 0 29 24"
      role="img"
      aria-label={label}
      aria-hidden={!label}
    >
      <path fillRule="evenodd" d={drawings[name]} />
    </svg>
  );

export const AssignmentIcons = {
  Calendar: icon('Calendar'),
  InLearningSequence: icon('InLearningSequence'),
  TeacherAssigned: icon('TeacherAssigned'),
  TeacherScheduled: icon('TeacherScheduled'),
};
