import { textInputStyles } from '@/foundation/theme/styles/textInputStyles';
import { useTextGrowth } from '@/platform/text/useTextGrowth';

/** What larger text adds to a field: `line` to its title and to what is typed under it, and so twice that to its height. */
export function useFieldGrowth() {
  const line = useTextGrowth(textInputStyles.textInput.lineHeight);
  return { line, height: textInputStyles.textInput.height + 2 * line };
}
