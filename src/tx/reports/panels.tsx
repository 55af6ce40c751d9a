/** What a report says while it waits for a choice, or has nothing to tell. */
import type { ReactNode } from 'react';
import { teachers } from '#art';
import { css } from '../../core_styles/style';
import { PromptPanel } from '../widgets';

const { images } = teachers;
const words = css({ '& h2': { marginBottom: 16 } });

type Props = { picture: keyof typeof images; title: string; children?: ReactNode };
const Panel = ({ picture, title, children }: Props) => (
  <PromptPanel picture={images[picture]}>
    <div className={words}>
      <h2>{title}</h2>
      {children && <p>{children}</p>}
    </div>
  </PromptPanel>
);

export const SelectStudentPanel = () => (
  <Panel picture="selectStudent" title="It's time to track your students' progress.">
    To view your students' learning results,
    <br />
    select a student above to begin
  </Panel>
);

export const StudentNoOverviewPanel = () => (
  <Panel picture="studentLearning" title="This student doesn't have any activity in the selected dates.">
    Try another set of dates above
  </Panel>
);

export const SelectStrandPanel = () => (
  <Panel picture="selectStrand" title="Select a strand and year to explore your student's results.">
    How are they doing? Are they engaged? Do they need some help? Find out here.
  </Panel>
);

export const NoMissions = () => (
  <Panel picture="selectStrand" title="No Missions">
    There were no missions returned for this strand and year. Please check your filters.
  </Panel>
);

export const NoStudentsPanel = () => (
  <Panel picture="selectStudent" title="The selected class doesn't have any students" />
);

const missing = (strand?: string, year?: string) => {
  if (strand && !year) return 'a year level';
  return year && !strand ? 'a strand' : 'a strand and year level';
};

/** For a class: what is still to choose. */
export const SelectFiltersPanel = ({ strand, year }: { strand?: string; year?: string }) => (
  <Panel picture="selectStudent" title="It's time to track your students progress.">
    To view your students learning results,
    <br />
    select {missing(strand, year)} above to begin
  </Panel>
);
