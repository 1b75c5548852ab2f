/*
 * Shows a titled picture message in a floating scroll view. It takes no props and touches no
 * experiment data, so it can be mounted without any world loaded here.
 */
import { useLocalization } from '@pallix/localization'
import { EmptyStateMessage } from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import small from '../../../../images/messages/under-construction-art-cropped-small.png'
import large from '../../../../images/messages/under-construction-art-cropped.png'
import { useMessageArt, type MessageArt } from '../../../messageArt'

/**
 * Kept outside the component, so that every render hands the same object to useMessageArt.
 */
const art: MessageArt = { large, small, format: 'low' }

/** Can stand in place of the experiments while those of stored worlds are being built. */
export function ExperimentsUnderConstruction() {
  const { t } = useLocalization('CreateNewWorld.experimentalFeatures')
  return (
    <>
      <Spacing size={2} />
      <ScrollView floating>
        <EmptyStateMessage title={t('.underConstruction.title')} {...useMessageArt(art)} />
      </ScrollView>
    </>
  )
}
