import { useAnswer } from '../../app/graphql';
import { LabeledSelect } from '../widgets';
import { authors } from './documents';

const EVERYBODY = 'all'; // an empty value is none for a select

type Props = { authorId?: string; onChange: (authorId: string) => void };

/** Whose shared lists are on show. */
export function AuthorFilter({ authorId, onChange }: Props) {
  const { data } = useAnswer(authors, {}, { isWhole: true });
  const found = (data?.customWordListsAuthors ?? []).map(({ userId, staffProfile }): [string, string] => [
    userId,
    staffProfile?.name ?? 'No name author',
  ]);
  const isKnown = found.some(([userId]) => userId === authorId);
  return (
    <LabeledSelect
      labelAsPlaceholder
      label="Author"
      items={[[EVERYBODY, 'All authors'], ...found]}
      value={isKnown ? authorId : EVERYBODY}
      onSelect={(chosen) => onChange(chosen === EVERYBODY ? '' : chosen)}
    />
  );
}
