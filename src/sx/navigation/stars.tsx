import { type ReactNode, useState } from 'react';
import { block } from '../../core_styles/style';

const prefixed = (rule: string) => `-webkit-${rule} ${rule}`;
const twinkle = (name: string, darkFrom: string, brightUntil = '0%') => {
  const frames = `${brightUntil} { opacity: 1; } ${darkFrom} { opacity: 0; } 0%, 100% { opacity: 1; }`;
  return `@-webkit-keyframes ${name} { ${frames} } @keyframes ${name} { ${frames} }`;
};
const star = (type: number, size: number, glow: string, animation: string) => `
  .star-type${type} {
    width: ${size}px; height: ${size}px; border-radius: 2px; box-shadow: ${glow} white;
    ${prefixed(`animation: ${animation} ease-in-out infinite;`)}
  }`;

const starStyle = block(
  'stars',
  () => `
  .star { position: absolute; background-color: white; z-index: 1; }
  ${star(1, 1, '0 0 1px 1px', 'twinkle_one 3s')}
  ${star(2, 2, '0 0 2px 1px', 'twinkle_two 12s')}
  ${star(3, 2, '0 0 2px 0', 'twinkle_three 7s')}
  ${twinkle('twinkle_one', '70%', '30%')}
  ${twinkle('twinkle_two', '25%, 80%')}
  ${twinkle('twinkle_three', '30%, 40%')}`,
);

type FieldProps = { height: number; width: number; numOfStars: number; topOffset: number };

function scatter({ height, width, numOfStars, topOffset }: FieldProps) {
  return Array.from({ length: numOfStars }, (_, id) => ({
    id,
    left: width * Math.random(),
    top: height * Math.random() + topOffset,
    type: Math.floor(3 * Math.random() + 1),
  }));
}

/** The stars are thrown once and stay, whatever becomes of the window. */
export function StarsRenderer(field: FieldProps) {
  starStyle.useGlobal();
  const [stars] = useState(() => scatter(field));
  return (
    <div>
      {stars.map(({ id, left, top, type }) => (
        <div key={id} className={`star star-type${type}`} style={{ top, left }} />
      ))}
    </div>
  );
}

export const Stars = ({
  className,
  children,
  ...field
}: FieldProps & { className: string; children: ReactNode }) => (
  <div className={className}>
    <StarsRenderer {...field} />
    {children}
  </div>
);
