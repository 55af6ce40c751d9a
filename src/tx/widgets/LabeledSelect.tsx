import NativeSelect from '@mui/material/NativeSelect';
import { useId } from 'react';
import { css, cx } from '../../core_styles/style';
import type { Option } from '../report_model';
import { colours, hidden } from '../theme';

const field = css({ display: 'block', color: colours.blackFont, fontWeight: 700 });
const select = css({ width: '100%', '&::before, &::after': { display: 'none' } });

type Props = {
  label: string;
  items: readonly Option[];
  value?: string;
  onSelect: (value: string) => void;
  /** Without a choice the label stands in the field, and nowhere else. */
  labelAsPlaceholder?: boolean;
  disabled?: boolean;
  className?: string;
};

/** A choice of one. Nothing is chosen while the value is none of the items'. */
export function LabeledSelect({
  label,
  items,
  value,
  onSelect,
  labelAsPlaceholder,
  disabled,
  className,
}: Props) {
  const id = useId();
  return (
    <span className={cx(field, className)}>
      <label htmlFor={id} className={cx(labelAsPlaceholder && hidden)}>
        {label}
      </label>
      <NativeSelect
        className={select}
        inputProps={{ id }}
        value={items.some(([each]) => each === value) ? value : ''}
        disabled={disabled}
        onChange={({ target }) => onSelect(target.value)}
      >
        <option value="" disabled hidden={!labelAsPlaceholder}>
          {label}
        </option>
        {items.length === 0 && (
          <option value="none" disabled>
            None Available
          </option>
        )}
        {items.map(([each, text]) => (
          <option key={each} value={each}>
            {text}
          </option>
        ))}
      </NativeSelect>
    </span>
  );
}
