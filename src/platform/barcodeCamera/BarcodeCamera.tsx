import { type BarcodeSettings, CameraView } from 'expo-camera';
import { os } from '@/platform/device/device';
import type { BarcodeCameraProps } from './types';
import { upcAsEan13 } from './upcAsEan13';

const EVERY_TYPE: BarcodeSettings = {
  barcodeTypes: [
    'aztec',
    'codabar',
    'code39',
    'code93',
    'code128',
    'datamatrix',
    'ean8',
    'ean13',
    'itf14',
    'pdf417',
    'qr',
    'upc_a',
    'upc_e',
  ],
};

export function BarcodeCamera({ onBarCodeRead, onStatusChange, style }: BarcodeCameraProps) {
  return (
    <CameraView
      mute
      facing="back"
      // The main lens of an iPhone Pro sees a blur nearer than 20 cm. So people hold the phone further off.
      zoom={os === 'ios' ? 0.15 : 0}
      style={style}
      barcodeScannerSettings={EVERY_TYPE}
      // Both systems hand over a UPC without its leading zero, iOS under the type "ean13".
      onBarcodeScanned={({ data }) => onBarCodeRead(upcAsEan13(data))}
      onCameraReady={() => onStatusChange('READY')}
      onMountError={() => onStatusChange('NOT_AUTHORIZED')}
    />
  );
}
