import { FeatureFlags } from '../../app/features';
import { css, cx } from '../../core_styles/style';
import { Experience, Menu, NavBar, useApi } from '../app/ExperienceContext';
import { Background, Layout } from '../app/page';
import { plainButton } from './styles/palette';

const strip = css({
  position: 'fixed',
  bottom: 0,
  left: 0,
  right: 0,
  zIndex: 1000,
  padding: 5,
  opacity: 0.8,
  background: 'black',
  color: 'white',
  font: '14px Lato, sans-serif',
});
const option = css({ ...plainButton, padding: 8 });
const current = css({ background: 'white', color: 'black' });

type RowProps<Code> = { codes: Record<string, Code>; value: Code; onChoose: (code: Code) => void };
const Row = <Code,>({ codes, value, onChoose }: RowProps<Code>) => (
  <div>
    {Object.entries(codes).map(([name, code]) => (
      <button
        type="button"
        key={name}
        className={cx(option, code === value && current)}
        onClick={() => onChoose(code)}
      >
        {name}
      </button>
    ))}
  </div>
);

type Props = {
  layout: Layout;
  setLayout: (layout: Layout) => void;
  background: Background;
  setBackground: (background: Background) => void;
};

/** Lets a developer try every look of the frame on the page at hand. */
export function LayoutSelector({ layout, setLayout, background, setBackground }: Props) {
  const isTesting = FeatureFlags.use()('DeveloperTestingLayouts');
  const api = useApi();
  if (!isTesting) return null;
  return (
    <div className={strip}>
      <Row codes={Experience} value={api.whatExperience} onChoose={api.changeExperience} />
      <Row codes={Menu} value={api.whatMenu} onChoose={api.changeMenu} />
      <Row codes={NavBar} value={api.whatNavBar} onChoose={api.changeNavBar} />
      <Row codes={Layout} value={layout} onChoose={setLayout} />
      <Row codes={Background} value={background} onChoose={setBackground} />
    </div>
  );
}
