import { FilterContext } from '../report_model';
import { LabeledSelect } from '../widgets';

type Props = {
  strand?: string;
  year?: string;
  onSelectStrand: (strand: string) => void;
  onSelectYear: (year: string) => void;
};

/** A strand, then one of the years that have missions of it. */
export function StrandAndYear({ strand, year, onSelectStrand, onSelectYear }: Props) {
  const filters = FilterContext.use();
  const years = filters.getYearOptionsByStrand(strand);
  return (
    <>
      <LabeledSelect
        labelAsPlaceholder
        label="Select Strand"
        items={filters.strandOptions.filter(([value]) => value !== 'All')}
        value={strand}
        onSelect={onSelectStrand}
      />
      <LabeledSelect
        labelAsPlaceholder
        label="Select Year"
        items={years}
        value={year}
        disabled={years.length === 0}
        onSelect={onSelectYear}
      />
    </>
  );
}
