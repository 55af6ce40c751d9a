import { FilterContext, makeStrandOption } from '../report_model';
import { LabeledSelect } from '../widgets';

type Props = { strand: string; onSelectStrand: (strand: string) => void };

/** All strands, or one of those that the school has missions of. */
export function StrandSelect({ strand, onSelectStrand }: Props) {
  const { strandOptions } = FilterContext.use();
  return (
    <LabeledSelect
      labelAsPlaceholder
      label="Select Strand"
      items={[makeStrandOption('All'), ...strandOptions.filter(([value]) => value !== 'All')]}
      value={strand}
      onSelect={onSelectStrand}
    />
  );
}
