/*
 * Takes the place of a camera with a drawing and a text field. What is typed gathers in state;
 * submitting the field or pressing the button takes out the spaces, passes the rest through
 * upcAsEan13, as the phone's camera does, and hands it to onBarCodeRead.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, TextInput, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { systemLook } from '@/platform/simulator/systemLook';
import type { BarcodeCameraProps } from './types';
import { upcAsEan13 } from './upcAsEan13';

/**
 * Four strokes, each bending 2 units in from a corner of the 260 by 160 drawing, so that half of
 * the 3-unit line still fits outside the path.
 */
const CORNERS = 'M2,30 V2 H30 M230,2 H258 V30 M258,130 V158 H230 M30,158 H2 V130';
const BAR_WIDTHS = [1, 1, 3, 1, 2, 1, 1, 4, 1, 2, 2, 1, 3, 1, 1, 1, 2, 3, 1, 1, 4, 1, 2, 1, 3, 1, 1];
/**
 * Bars start 6.7 units apart whatever their width, and the widest is 4 × 1.3 = 5.2, so they never
 * touch. The third starts at 42 + 2 × 6.7 = 55.4 and is 3.9 wide. Each is a closed box from 42
 * down to 118.
 */
const BARS = BAR_WIDTHS.map((width, place) => `M${42 + place * 6.7},42h${width * 1.3}v76h${-width * 1.3}z`);

/** A drawn viewfinder, which reads the digits that are typed into it. */
export function BarcodeCamera({ onBarCodeRead, style }: BarcodeCameraProps) {
  const [digits, setDigits] = useState('');
  // Digits are often printed in groups, so "0 12345 67890 5" is read as "012345678905".
  const read = () => onBarCodeRead(upcAsEan13(digits.replace(/\s/g, '')));

  return (
    <View style={[styles.camera, style]}>
      <Svg aria-hidden width={260} height={160}>
        <Path d={CORNERS} stroke="#FFFFFF" strokeWidth={3} strokeLinejoin="round" fill="none" />
        <Path d={BARS.join('')} fill="#FFFFFF" opacity={0.35} />
        <Path d="M22,80 H238" stroke="#FF5A4F" strokeWidth={1.5} />
      </Svg>
      <Text style={styles.note}>This phone has no camera. Type the digits under the barcode.</Text>
      <View style={styles.form}>
        <TextInput
          aria-label="Barcode"
          inputMode="numeric"
          placeholder="Barcode"
          placeholderTextColor={systemLook.secondaryText}
          value={digits}
          onChangeText={setDigits}
          onSubmitEditing={read}
          style={styles.field}
        />
        <Pressable role="button" onPress={read} style={styles.button}>
          <Text style={styles.buttonText}>Scan</Text>
        </Pressable>
      </View>
    </View>
  );
}

/**
 * The field's minWidth of 0 lets it shrink below a browser's own width for an input, which keeps
 * the button within the form's 260.
 */
const styles = StyleSheet.create({
  camera: { alignItems: 'center', justifyContent: 'center', gap: 24, backgroundColor: '#16181C' },
  note: { width: 260, fontSize: 14, lineHeight: 20, textAlign: 'center', color: '#D5D7DB' },
  form: { width: 260, flexDirection: 'row', gap: 8 },
  field: {
    flex: 1,
    minWidth: 0,
    height: 44,
    paddingHorizontal: 12,
    borderRadius: 10,
    fontSize: 16,
    backgroundColor: systemLook.card,
  },
  button: {
    justifyContent: 'center',
    paddingHorizontal: 18,
    borderRadius: 10,
    backgroundColor: systemLook.accent,
  },
  buttonText: { fontSize: 16, fontWeight: '600', color: '#FFFFFF' },
});
