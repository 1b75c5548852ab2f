import { useLocalization } from '@pallix/localization'
import { useNarrateText } from '@pallix/narrator'
import { useCallback, useRef } from 'react'
import type { PackOperation } from './packOperations'

/** Says what has been done with a pack, and at the first activation also what that means. */
export function usePackOperationNarration() {
  const { t } = useLocalization('CreateNewWorld.resourcePacks')
  const { narrateText } = useNarrateText({ interruptible: false })
  const hasActivated = useRef(false)
  return useCallback(
    (operation: PackOperation) => {
      if (operation === 'remove') return narrateText(t('.removeNarration'))
      narrateText(t(hasActivated.current ? '.activateNarration' : '.activateNarrationFirstPack'))
      hasActivated.current = true
    },
    [t, narrateText],
  )
}
