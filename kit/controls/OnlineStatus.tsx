/*
 * Lines up the messages for a player who is not signed in, is offline or lacks a permission. The
 * page has no state; where a message comes in two forms, both are shown, told apart by location or
 * variant.
 */
import { ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { NoInternetMessage } from '../../games/vanilla/main/src/components/NoInternetMessage'
import { NotLoggedInWarning } from '../../games/vanilla/main/src/components/NotLoggedInWarning'
import { ZentroPermissionMessage } from '../../games/vanilla/main/src/components/ZentroPermissionMessage'
import { Ground } from '../Ground'

/** What stands in place of online screens that cannot show their content. */
export default function OnlineStatus() {
  return (
    <Ground>
      <ScrollView>
        <NotLoggedInWarning location="vantals" />
        <Spacing size={2} />
        <NotLoggedInWarning location="servers" />
        <Spacing size={2} />
        <NoInternetMessage text="Worlds of others show when you are online again." />
        <ZentroPermissionMessage variant="online" />
        <ZentroPermissionMessage variant="parental" />
      </ScrollView>
    </Ground>
  )
}
