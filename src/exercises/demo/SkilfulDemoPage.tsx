import type { ReactNode } from 'react';
import { AudioQuestionContainer } from '../one_by_one';
import { skilfulPieces as skilful } from '../skilful';
import { DemoExercise } from './DemoExercise';

const PARAGRAPH =
  'Some letters are written and not heard. The “b” in “lamb”, the “g” in “gnome” and the “w” in “wreath” keep as quiet as a mouse in a library. Long ago people did say them. The sounds went away, and the letters stayed.';

type QuestionProps = { index: number; answer: string[]; isAnswerShown?: boolean; children: ReactNode };
const Question = ({ index, answer, isAnswerShown = true, children }: QuestionProps) => (
  <skilful.SkilfulMultiChoiceContainer
    questionIndex={index}
    correctAnswer={answer}
    showCorrectAnswerBehaviour={isAnswerShown}
  >
    {children}
  </skilful.SkilfulMultiChoiceContainer>
);

const Instruction = ({ children }: { children: ReactNode }) => (
  <skilful.SkilfulStemHeading>
    <h1 className="SkilfulInstruction">{children}</h1>
  </skilful.SkilfulStemHeading>
);

const words = [
  ['responseVerb1', 'VERB'],
  ['responseNoun1', 'NOUN'],
  ['responseNoun2', 'NOUN'],
] as const;
const Buckets = () => (
  <Question index={0} answer={['responseVerb1<>verb', 'responseNoun1<>noun', 'responseNoun2<>noun']}>
    <Instruction>Pick a bucket, then click its words.</Instruction>
    <skilful.SkilfulHighlightProvider>
      <div className="groups">
        <skilful.SkilfulHighlightBucket group="verb" colour="red">
          VERB
        </skilful.SkilfulHighlightBucket>
        <skilful.SkilfulHighlightBucket group="noun" colour="blue">
          NOUN
        </skilful.SkilfulHighlightBucket>
      </div>
      <skilful.SkilfulContent>
        {words.map(([id, word]) => (
          <p key={id}>
            This is a{' '}
            <skilful.SkilfulHighlightClickToAddToBucket questionIndex={0} responseOptionId={id}>
              {word}
            </skilful.SkilfulHighlightClickToAddToBucket>
            .
          </p>
        ))}
      </skilful.SkilfulContent>
    </skilful.SkilfulHighlightProvider>
  </Question>
);

const Gap = ({ id }: { id: string }) => <skilful.SkilfulClozeDropTextContainer questionIndex={1} id={id} />;
const chips = ['wreath', 'hose', 'foo'];
const Cloze = () => (
  <Question index={1} answer={chips.map((chip) => `${chip}<>${chip}`)}>
    <skilful.V2ClozeChoiceProvider questionIndex={1}>
      <Instruction>Drag the words to complete each sentence.</Instruction>
      <skilful.SkilfulContent>
        A <Gap id="wreath" /> hangs on the door. The gardener holds a <Gap id="hose" />. Nobody knows what a{' '}
        <Gap id="foo" /> is.
        <skilful.SkilfulDragPanelSticky>
          {chips.map((chip) => (
            <skilful.SkilfulClozeDragTextContainer key={chip} questionIndex={1} id={chip}>
              {chip}
            </skilful.SkilfulClozeDragTextContainer>
          ))}
        </skilful.SkilfulDragPanelSticky>
      </skilful.SkilfulContent>
    </skilful.V2ClozeChoiceProvider>
  </Question>
);

const Headings = () => (
  <>
    <Instruction>Choose the common noun:</Instruction>
    <skilful.SkilfulStemHeading>signage</skilful.SkilfulStemHeading>
  </>
);

type FieldProps = { id: string; label?: string; largeField?: boolean };
const Field = ({ id, label, largeField = false }: FieldProps) => (
  <skilful.SkilfulTextInputContainer questionIndex={2} responseOptionId={id} {...{ label, largeField }} />
);
const Fields = () => (
  <Question index={2} answer={['100:apple', '101:pear', '103:bananna']}>
    <Headings />
    <skilful.SkilfulContent>
      On the table lies <Field id="100" label="Test label" />, beside it
      <Field id="101" label="Another long label test" largeField />
      and under it <Field id="103" />.
    </skilful.SkilfulContent>
  </Question>
);

const optionsOf = (values: Record<string, string>) =>
  Object.entries(values).map(([responseOptionId, value]) => ({ responseOptionId, value }));
const lists = {
  group1: optionsOf({ a: 'fooy', b: 'bar', c: 'barbarbarbarbarbarbarbarbar' }),
  group2: optionsOf({ d: 'quz' }),
};
const DropDowns = () => (
  <Question index={3} answer={['c', 'd']}>
    <Headings />
    <skilful.SkilfulContent>
      {Object.entries(lists).map(([group, opts]) => (
        <p key={group}>
          Here a word is missing:{' '}
          <skilful.SkilfulDropDownOptionContainer questionIndex={3} {...{ group, opts }} />
        </p>
      ))}
    </skilful.SkilfulContent>
  </Question>
);

/** The first is right. */
const Rows = ({ index, options }: { index: number; options: Record<string, string> }) => (
  <Question index={index} answer={Object.keys(options).slice(0, 1)} isAnswerShown={false}>
    <skilful.SkilfulStemHeading>
      <AudioQuestionContainer questionIndex={index} audioId="word-Choose the common noun." />
      <h1 className="SkilfulInstruction">Choose the common noun:</h1>
    </skilful.SkilfulStemHeading>
    <skilful.SkilfulStemHeading>signage</skilful.SkilfulStemHeading>
    {Object.entries(options).map(([id, word]) => (
      <skilful.SkilfulRadioButtonMultiChoice key={id} questionIndex={index} responseOptionId={id}>
        {word}
      </skilful.SkilfulRadioButtonMultiChoice>
    ))}
  </Question>
);

/** Every piece of the layout for older students. */
export default function SkilfulDemoPage() {
  return (
    <DemoExercise>
      <skilful.SkilfulLayoutContainer title="Silent Letters - MB,GN, WR" stimuliPresent questionCount={6}>
        <skilful.SkilfulStimulusContainer tabs={['Tab 1', 'Tab 2']}>
          <skilful.SkilfulStimulusTabContent tab="Tab 1">
            {Array.from({ length: 9 }, (_, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: they are all the same
              <p key={place}>{PARAGRAPH}</p>
            ))}
          </skilful.SkilfulStimulusTabContent>
          <skilful.SkilfulStimulusTabContent tab="Tab 2">
            <p>Nothing to see here, and nothing to hear.</p>
          </skilful.SkilfulStimulusTabContent>
        </skilful.SkilfulStimulusContainer>
        <skilful.SkilfulQuestionContent>
          <Buckets />
          <Cloze />
          <Fields />
          <DropDowns />
          <Rows index={4} options={{ 0: 'author', 1: 'Tim', 2: 'Paris' }} />
          <Rows index={5} options={{ 3: 'author', 4: 'Tim', 5: 'Paris' }} />
        </skilful.SkilfulQuestionContent>
      </skilful.SkilfulLayoutContainer>
    </DemoExercise>
  );
}
