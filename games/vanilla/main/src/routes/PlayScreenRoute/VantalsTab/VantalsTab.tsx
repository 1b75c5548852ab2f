/*
 * Maps the state of the play screen to one component and renders it. Account problems come from a
 * table shared through accountMessages, the signed-out states lead to a page about the offer, and
 * the state 'content' leads to the player's servers. States without an entry fall back to the
 * under-construction message.
 */
import { NO_VALUE, useFacetUnwrap } from '@pallix/vessa'
import { Spacing } from '@pallix/ui-primitive'
import { useLocalization } from '@vanilla/engine'
import { SignInPromptLocation } from '@vanilla/ui'
import type { ComponentType } from 'react'
import { MessageScrollWrapper } from '../../../components/MessageScrollWrapper'
import { NoInternetMessage } from '../../../components/NoInternetMessage'
import { UnderConstructionMessageVantals } from '../../../components/UnderConstructionMessage'
import { VantalsPDP } from '../../../components/VantalsPDP'
import { accountMessages } from '../accountMessages'
import { useGetPlayScreenState, type PlayScreenState } from '../useGetPlayScreenState'
import { PreproductionVantalsAccessMessage } from './PreproductionVantalsAccessMessage'
import { VantalsBanner } from './VantalsBanner'
import { VantalsTabContent } from './VantalsTabContent'

/** The player's hosted servers, or what keeps the player from them. */
export function VantalsTab() {
  const state = useFacetUnwrap(useGetPlayScreenState(SignInPromptLocation.VANTALS))
  // Nothing is known yet. Without this return the lookup would find no entry, and the
  // under-construction message would show until the state arrives.
  if (state === NO_VALUE) return null
  const Content = contents[state] ?? UnderConstructionMessageVantals
  return <Content />
}

/**
 * Partial lets a new state compile without an entry here. The shared messages are spread first, so
 * an entry below wins over a shared one with the same key.
 */
const contents: Partial<Record<PlayScreenState, ComponentType>> = {
  ...accountMessages,
  offline: Offline,
  'vantals-preprod-no-access': PreproductionVantalsAccessMessage,
  'hva-guest-nintendo': SignedOut,
  'hva-guest-playstation': SignedOut,
  'not-signed-in': SignedOut,
  content: VantalsTabContent,
}

function Offline() {
  const { t } = useLocalization('PlayScreen.vantalsTab')
  return (
    <MessageScrollWrapper>
      <NoInternetMessage text={t('.noInternetMessage')} />
    </MessageScrollWrapper>
  )
}

/** What the service offers can be read without an account. */
function SignedOut() {
  return (
    <VantalsPDP
      hideUpsellButton
      header={
        <>
          <Spacing size={2} />
          <VantalsBanner />
          <Spacing size={2} />
        </>
      }
      footer={<Spacing size={2} />}
      screenAnalyticsId="VantalsTabPDP"
    />
  )
}
