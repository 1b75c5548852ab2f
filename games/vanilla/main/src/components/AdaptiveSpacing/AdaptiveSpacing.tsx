import { useWindowBreakpoint } from '@pallix/scaling'
import { Spacing } from '@pallix/ui-primitive'

/** The gap around the parts of a tab, which is smaller where the window is narrow. */
export const AdaptiveSpacing = () => <Spacing size={useWindowBreakpoint() === 'narrow' ? 1 : 2} />
