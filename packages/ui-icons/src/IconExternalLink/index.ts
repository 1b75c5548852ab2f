import { createImageIcon } from '@pallix/ui-primitive'
import styles from './IconExternalLink.module.css'
import picture from './images/external-link.png'

export const IconExternalLink = /* @__PURE__ */ Object.assign(
  /* @__PURE__ */ createImageIcon('IconExternalLink', styles.icon, picture),
  /** For controls that take a picture's address rather than an icon. */
  { imgSrc: picture },
)
