/*
 * Styles both the closed field and its modal list, sharing a row layout and a thin dividing line
 * between them.
 */
import { StyleSheet } from 'react-native';
import { border, padding } from '@/qvcomponents/theme/theme';

/**
 * The thinnest line the device can draw, so its width in layout units depends on the pixel
 * density.
 */
const hairline = StyleSheet.hairlineWidth;
/**
 * `as const` keeps the literal types. Without it `flexDirection` would widen to a plain string,
 * which the style types refuse once it is spread below.
 */
const spreadRow = { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' } as const;
const rule = { borderBottomWidth: hairline, borderBottomColor: border.color };

/**
 * The arrow is a square with left and top borders, turned 135 degrees counterclockwise so that
 * their corner points down. The list stops at 300, six rows of the default 50, and scrolls beyond
 * that.
 */
export const SelectorStyles = StyleSheet.create({
  selector: {
    ...spreadRow,
    height: 35,
    paddingHorizontal: padding.base,
    borderWidth: hairline,
    borderColor: 'black',
  },
  selectorLabel: { minWidth: 30 },
  placeholderStyle: { color: '#ccc', fontSize: 13 },
  dropdownArrow: {
    width: 15,
    height: 15,
    marginTop: -8,
    marginHorizontal: padding.narrow,
    borderLeftWidth: hairline,
    borderTopWidth: hairline,
    borderColor: 'black',
    transform: [{ rotate: '-135deg' }],
  },
  itemsContainer: { maxHeight: 300, backgroundColor: 'white' },
  modalContainer: { flex: 1, justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.36)' },
  modalContent: { marginHorizontal: 40, backgroundColor: 'white' },
  modalHeader: { ...spreadRow, ...rule, padding: padding.narrow, paddingLeft: padding.wide },
  closeButtonContainer: { width: 35, height: 35 },
  title: { fontWeight: '600' },
  closeButton: { fontSize: 30, lineHeight: 30 },
  item: { ...rule, justifyContent: 'center' },
  selectedItem: { borderLeftWidth: 2, borderLeftColor: 'black' },
  itemText: { paddingHorizontal: padding.wide },
  selectedItemText: { fontWeight: '600' },
  disabledItem: { opacity: 0.5 },
});
