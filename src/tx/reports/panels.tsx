/** What a report says while it waits for a choice, or has nothing to tell. */
import { Prompt } from '../widgets';

export const SelectStudentPanel = () => (
  <Prompt picture="selectStudent" title="It's time to track your students' progress.">
    To view your students' learning results,
    <br />
    select a student above to begin
  </Prompt>
);

/** On a teacher's first days. */
export const NobodyPanel = () => (
  <Prompt picture="selectStudent" title="It's time to track your students' progress.">
    You don't have any students yet. Your home page shows how to add them.
  </Prompt>
);

export const StudentNoOverviewPanel = () => (
  <Prompt picture="studentLearning" title="This student doesn't have any activity in the selected dates.">
    Try another set of dates above
  </Prompt>
);

export const SelectStrandPanel = () => (
  <Prompt picture="selectStrand" title="Select a strand and year to explore your student's results.">
    How are they doing? Are they engaged? Do they need some help? Find out here.
  </Prompt>
);

export const NoMissions = () => (
  <Prompt picture="selectStrand" title="No Missions">
    There were no missions returned for this strand and year. Please check your filters.
  </Prompt>
);

export const NoStudentsPanel = () => (
  <Prompt picture="selectStudent" title="The selected class doesn't have any students" />
);

const missing = (strand?: string, year?: string) => {
  if (strand && !year) return 'a year level';
  return year && !strand ? 'a strand' : 'a strand and year level';
};

/** For a class: what is still to choose. */
export const SelectFiltersPanel = ({ strand, year }: { strand?: string; year?: string }) => (
  <Prompt picture="selectStudent" title="It's time to track your students progress.">
    To view your students learning results,
    <br />
    select {missing(strand, year)} above to begin
  </Prompt>
);
