import { css } from '../../core_styles/style';
import { bands, scoreToPassrate } from './passrate';

const row = css({ display: 'inline-flex', alignItems: 'center', gap: 8, marginRight: 16 });
const circle = css({ width: 24, height: 24, borderRadius: '50%' });

type Props = { score: number; withLabel?: boolean; label?: string };

/** The colour of a score's band, with the band's name beside it where asked for. */
export function PassrateLegend({ score, withLabel, label }: Props) {
  const { name, colour } = bands[scoreToPassrate(score)];
  return (
    <span className={row}>
      <span className={circle} style={{ background: colour }} />
      {(withLabel || label) && (label ?? name)}
    </span>
  );
}

/** All three bands, the best first. */
export const BandsLegend = () =>
  [85, 65, 50].map((score) => <PassrateLegend key={score} score={score} withLabel />);
