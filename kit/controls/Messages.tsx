/*
 * Lines up the messages about guest accounts, bans, failed loading, online safety and unfinished
 * screens in one scroll view. The page has no state: the variants come from fixed props and from
 * static facets made when the module loads. Messages meant for the drawer stand in a column of
 * their own, while the ban message for a tab stands in a Grid.
 */
import { ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { Grid } from '@pallix/ui'
import { createStaticFacet } from '@pallix/vessa'
import { AddFriendsOnlineSafety } from '../../games/vanilla/main/src/components/AddFriendsOnlineSafety'
import { BannedMessage } from '../../games/vanilla/main/src/components/BannedMessage'
import {
  AccountAndPlatform,
  BannerGuestAccount,
} from '../../games/vanilla/main/src/components/BannerGuestAccount'
import { ErrorOnLoadingMessage } from '../../games/vanilla/main/src/components/ErrorOnLoadingMessage'
import { GenericErrorMessage } from '../../games/vanilla/main/src/components/GenericErrorMessage'
import { GuestAccountMessage } from '../../games/vanilla/main/src/components/GuestAccountMessage'
import {
  UnderConstructionMessage,
  UnderConstructionMessageVantals,
} from '../../games/vanilla/main/src/components/UnderConstructionMessage'
import { Ground } from '../Ground'
import styles from './controls.module.css'

const noReason = createStaticFacet('')
/**
 * An expiration is either this word or a date as text; the two drawer messages below show one of
 * each.
 */
const forGood = createStaticFacet('Indefinite')
/**
 * In milliseconds: 24 * 60 * 60 * 1000 is 86,400,000.
 */
const DAY = 24 * 60 * 60 * 1000
/**
 * Worked out once, when the module loads, so it lies 259,200,000 ms after that moment and not
 * after each opening of the page. toISOString writes it in UTC.
 */
const forThreeDays = createStaticFacet(new Date(Date.now() + 3 * DAY).toISOString())

/** What the online tabs and the friends drawer show in place of their content. */
export default function Messages() {
  return (
    <Ground>
      <ScrollView>
        <BannerGuestAccount />
        <BannerGuestAccount accountAndPlatform={AccountAndPlatform.PlatformNintendo} isServerTab />
        <Spacing size={4} />
        <Grid nonFullScreen>
          <BannedMessage.InTab reason={noReason} expiration={forThreeDays} />
        </Grid>
        <Spacing size={4} />
        <div className={styles.column}>
          <BannedMessage reason={noReason} expiration={forThreeDays} usedInDrawer />
          <BannedMessage reason={noReason} expiration={forGood} usedInDrawer />
          <ErrorOnLoadingMessage tab="Friends" borderless />
          <AddFriendsOnlineSafety isParental borderless />
        </div>
        <Spacing size={4} />
        <GenericErrorMessage context="servers" />
        <Spacing size={4} />
        <GuestAccountMessage platform="playstation" context="servers" />
        <UnderConstructionMessage />
        <UnderConstructionMessageVantals />
      </ScrollView>
    </Ground>
  )
}
