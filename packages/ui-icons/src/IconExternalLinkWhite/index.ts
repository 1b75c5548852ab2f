import { createImageIcon } from '@pallix/ui-primitive'
import styles from './IconExternalLinkWhite.module.css'
import picture from './images/external-link-white.png'

export const IconExternalLinkWhite = /* @__PURE__ */ Object.assign(
  /* @__PURE__ */ createImageIcon('IconExternalLinkWhite', styles.icon, picture),
  /** For controls that take a picture's address rather than an icon. */
  { imgSrc: picture },
)
