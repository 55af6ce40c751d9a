import { css } from '../../core_styles/style';
import { PASSED, PROFICIENT } from '../../scores';
import { BandSign } from './BandSign';
import { bands, scoreToPassrate } from './passrate';

const row = css({ display: 'inline-flex', alignItems: 'center', gap: 8, marginRight: 16 });

type Props = { score: number; withLabel?: boolean; label?: string };

/** The sign of a score's band, with the band's name beside it where asked for. */
export function PassrateLegend({ score, withLabel, label }: Props) {
  const { name, status } = bands[scoreToPassrate(score)];
  const text = label ?? (withLabel ? name : undefined);
  return (
    <span className={row}>
      <BandSign status={status} size={24} isNamed={text !== undefined} />
      {text}
    </span>
  );
}

/** All three bands, the best first. */
export const BandsLegend = () =>
  [PROFICIENT, PASSED, 0].map((score) => <PassrateLegend key={score} score={score} withLabel />);
