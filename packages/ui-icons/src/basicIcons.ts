/** The icons that the basic controls draw themselves; they live beside them. */
export {
  IconArrowBackWhite,
  IconCheckGrey,
  IconCheckWhite,
  IconCrossWhite,
  IconMagnifyingGlass,
} from '@pallix/ui-primitive'
