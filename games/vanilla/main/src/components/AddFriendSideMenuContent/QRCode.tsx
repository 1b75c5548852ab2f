import { AspectRatio, Image } from '@pallix/ui-primitive'
import { usePropMap, type FacetProp } from '@pallix/vessa'

export interface QRCodeProps {
  /** The game draws a "qr://" address itself, in the colours that it is given. */
  qrCodeSrc: FacetProp<string>
  /** As it stands in an address: "%23" for the hash sign. */
  foregroundColor?: string
  backgroundColor?: string
}

const WHITE = encodeURIComponent('#ffffff')
const GRAY80 = encodeURIComponent('#313233')

/** A code to photograph, in the colours of the menu. */
export function QRCode({ qrCodeSrc, foregroundColor = '', backgroundColor = '' }: QRCodeProps) {
  const colours = `?foregroundColor=${foregroundColor || WHITE}&backgroundColor=${backgroundColor || GRAY80}`
  return (
    <Image
      src={usePropMap(
        (address) => (address.startsWith('qr://') ? address + colours : address),
        [colours],
        [qrCodeSrc],
      )}
      aspectRatio={AspectRatio['1:1']}
      imageRendering="pixelated"
    />
  )
}
