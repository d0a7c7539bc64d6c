/*
 * Arranges call-to-action buttons in three ways: two side by side, two stacked, or a row of any
 * length. All of them only build the frame and spread each button's record into CTABlock, which
 * does the rest.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { InboxBlock } from '@/commerce/records/engagement';
import { dataKeyExtractor, recordsOf } from '@/features/engagement/renderer/Block';
import { CTABlock, type CTABlockProps } from './CTABlock';

/**
 * `Place` names the two slots. Either may be missing: its CTABlock is then drawn without props,
 * but its cell stays, so in the twin layout the other button keeps its half.
 */
interface ButtonPairProps<Place extends string> {
  contents?: Partial<Record<Place, CTABlockProps>>;
  containerStyle?: ViewStyle;
  buttonSpacing?: ViewStyle;
}

export function TwinCTABlock({
  contents,
  containerStyle,
  buttonSpacing,
}: ButtonPairProps<'leftCTA' | 'rightCTA'>) {
  return (
    <View style={[styles.row, containerStyle]}>
      <View style={styles.cell}>
        <CTABlock {...contents?.leftCTA} />
      </View>
      <View style={[styles.cell, buttonSpacing]}>
        <CTABlock {...contents?.rightCTA} />
      </View>
    </View>
  );
}

export function StackedButtons({
  contents,
  containerStyle,
  buttonSpacing,
}: ButtonPairProps<'topCTA' | 'bottomCTA'>) {
  return (
    <View style={containerStyle}>
      <View style={[styles.shelf, buttonSpacing]}>
        <CTABlock {...contents?.topCTA} />
      </View>
      <View style={styles.shelf}>
        <CTABlock {...contents?.bottomCTA} />
      </View>
    </View>
  );
}

export function CTARow({ items, containerStyle }: Pick<InboxBlock, 'items' | 'containerStyle'>) {
  return (
    <View style={[styles.row, containerStyle]}>
      {recordsOf(items).map((item, index) => {
        // React reserves `key` and warns when it is spread into an element, so it is taken out
        // here; the cell's key comes from the whole item instead.
        const { key: _key, ...button } = item;
        return (
          <View key={dataKeyExtractor(item, index)} style={styles.cell}>
            <CTABlock {...button} />
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  cell: { flex: 1 },
  shelf: { flexGrow: 1 },
});
