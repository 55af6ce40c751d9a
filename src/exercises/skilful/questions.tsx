/** What the questions of older students are written with. */
import type { ReactNode } from 'react';
import type { DataOfKind } from '../document';
import { ExerciseIcon } from '../icons';
import { SINGLE_RESPONSE } from '../model';
import { MultiChoiceOption, MultiChoiceQuestion } from '../one_by_one';

type Inside = { children: ReactNode };

export const SkilfulMultiChoiceContainer = ({
  columns = 1,
  children,
  ...question
}: DataOfKind<'SkilfulMultiChoiceContainer'> & Inside) => (
  <MultiChoiceQuestion {...question}>
    <div className="SkilfulMultiChoice" style={{ gridTemplateColumns: `repeat(${columns}, minmax(0, 1fr))` }}>
      {children}
    </div>
  </MultiChoiceQuestion>
);

type OptionProps = DataOfKind<'SkilfulRadioButtonMultiChoice'> & Inside;

/** An answer of any look. */
export const SingleResponse = (props: OptionProps) => (
  <MultiChoiceOption {...props} group={SINGLE_RESPONSE} />
);
export const MultiResponse = (props: OptionProps) => <MultiChoiceOption {...props} />;

const Row = ({ children }: Inside) => (
  <span className="ResponseOptionContainer">
    <span className="SkilfulOption-mark" />
    <span>{children}</span>
    <span className="CorrectIcon">
      <ExerciseIcon icon="tick" />
      <span className="ExerciseHiddenText">Right.</span>
    </span>
    <span className="IncorrectIcon">
      <ExerciseIcon icon="cross" />
      <span className="ExerciseHiddenText">Wrong.</span>
    </span>
  </span>
);
/** An answer in a row: one ring of several, or boxes. */
export const SkilfulRadioButtonMultiChoice = ({ children, ...option }: OptionProps) => (
  <SingleResponse {...option}>
    <Row>{children}</Row>
  </SingleResponse>
);
export const SkilfulCheckboxButtonMultiChoice = ({ children, ...option }: OptionProps) => (
  <MultiResponse {...option}>
    <Row>{children}</Row>
  </MultiResponse>
);

const part =
  (className: string) =>
  ({ children }: Inside) => <div className={className}>{children}</div>;
export const SkilfulStemHeading = part('SkilfulStemHeading');
export const SkilfulContent = part('SkilfulContent');
/** Stays in sight while its text scrolls. */
export const SkilfulDragPanelSticky = part('SkilfulDragPanelSticky');
