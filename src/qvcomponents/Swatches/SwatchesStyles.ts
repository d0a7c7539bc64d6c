/*
 * Holds the swatch styles, sized so that selecting a swatch keeps its outer dimensions.
 */
import { StyleSheet } from 'react-native';

const SIZE = 25;
/**
 * Border 2 and padding 1 take 3 from each side of the 25-wide box, which leaves 19 for the
 * selected image. Text swatches balance the same way: 1 + 8 becomes 2 + 7 across, and 1 + 4
 * becomes 2 + 3 down.
 */
const selectedFrame = { borderWidth: 2, borderColor: 'black', padding: 1 };

export const SwatchesStyles = StyleSheet.create({
  container: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 5 },
  labelContainer: { flexDirection: 'row', marginBottom: 5 },
  labelTitle: { fontWeight: 'bold' },
  colorContainerItem: { width: SIZE, height: SIZE, borderRadius: SIZE / 2 },
  colorItem: { flex: 1, borderRadius: SIZE / 2 },
  selectedColorContainerItem: selectedFrame,
  imageContainerItem: { width: SIZE, height: SIZE },
  imageItem: { width: SIZE, height: SIZE },
  selectedImageContainerItem: selectedFrame,
  selectedImageItem: { width: 19, height: 19 },
  textContainerItem: { borderWidth: 1, borderColor: '#666666', paddingHorizontal: 8, paddingVertical: 4 },
  textItem: { textAlign: 'center' },
  selectedTextContainerItem: {
    borderWidth: 2,
    borderColor: 'black',
    paddingHorizontal: 7,
    paddingVertical: 3,
  },
  borderBox: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
