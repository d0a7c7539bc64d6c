/*
 * Lets the shopper tick materials in a sheet and apply them together. The ticks live in the form
 * until the button is pressed; then they replace the applied filter in the selection and the sheet
 * closes.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Checkbox } from '@/components/Checkbox/Checkbox';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { homeStyles } from '@/features/product/HomeGoods/homeStyles';
import type { HomeSelection } from '@/features/product/HomeGoods/selection/useHomeSelection';
import { keys, string } from '@/foundation/i18n/i18n';
import { ChoiceSheet, type SheetState } from './ChoiceSheet';

type Props = SheetState &
  Pick<HomeSelection, 'materialOptions' | 'selectedMaterialOptions' | 'applyMaterialOptions'>;

function MaterialForm({
  materialOptions = {},
  selectedMaterialOptions,
  applyMaterialOptions,
  closeModal,
}: Props) {
  // The applied filter is read at mount alone. Closing without applying therefore leaves the
  // selection as it was, and a newly mounted form starts from the applied ticks again.
  const [ticked, setTicked] = useState(selectedMaterialOptions);

  // Unticked materials are dropped, not stored as false: { Linen: false, Silk: true } is applied
  // as { Silk: true }. With nothing ticked an empty object goes out, which clears the filter.
  function apply() {
    applyMaterialOptions(Object.fromEntries(Object.entries(ticked).filter(([, isTicked]) => isTicked)));
    closeModal();
  }

  return (
    <>
      {Object.entries(materialOptions).map(([material, count]) => (
        <Checkbox
          key={material}
          checked={Boolean(ticked[material])}
          accessibilityLabel={string(keys.accessibilityLabels.materialRefinement, { value: material })}
          onPress={() => setTicked({ ...ticked, [material]: !ticked[material] })}
        >
          <Text style={homeStyles.capitals}>
            {material}
            {count > 0 && <Text style={homeStyles.secondary}>{` (${count})`}</Text>}
          </Text>
        </Checkbox>
      ))}
      <CTAButton text={string(keys.pdp.applyFilters)} handleOnPress={apply} style={styles.apply} />
    </>
  );
}

/** Ticks count only once they are applied. */
export function FilterByMaterialModal(props: Props) {
  return (
    <ChoiceSheet title={string(keys.pdp.refineBy)} isOpen={props.isOpen} closeModal={props.closeModal}>
      <MaterialForm {...props} />
    </ChoiceSheet>
  );
}

const styles = StyleSheet.create({
  apply: { marginTop: 24 },
});
