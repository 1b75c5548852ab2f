/*
 * Builds the application of screens from one table: a row is either a route with its component or
 * a redirect, and App turns the rows, in table order, into children of Application. A redirect
 * sends a bare path on to one that a route row fits: '/play' becomes '/play/all', where
 * PlayScreenRoute matches with 'all' as its tab. The transition objects are spread into rows to
 * give them their look, and the patterns in notices serve twice, as routes and as the
 * interruptions handed to Application. The table is set up once when the module loads, and App
 * itself keeps no state.
 */
import { Application, Route, type RouteProps } from '@pallix/engine'
import { Redirect, type RedirectProps } from '@pallix/router'
import {
  ErrorModal,
  InputLegend,
  RouteDialogSlideTransition,
  RouteDialogTransition,
  RouteSlideTransition,
} from '@pallix/ui'
import { vanillaCollection } from '@vanilla/tokens'
import { AccountUnlinkRoute } from './routes/AccountUnlinkRoute'
import { AchievementDetailsRoute } from './routes/AchievementDetailsRoute'
import { AchievementsRoute } from './routes/AchievementsRoute'
import { AddFriendRoute } from './routes/AddFriendRoute'
import { AnnouncementModalRoute } from './routes/AnnouncementModalRoute'
import { ChooseSlotRoute } from './routes/ChooseSlotRoute'
import { ChooseVantalRoute } from './routes/ChooseVantalRoute'
import { CreateNewWorldRoute } from './routes/CreateNewWorldRoute'
import { CreatePreviewVantalWithOnlyOneSubscriptionRoute } from './routes/CreatePreviewVantalWithOnlyOneSubscriptionRoute'
import { EditWorldRoute } from './routes/EditWorldRoute'
import { ExternalServerForm } from './routes/ExternalServerRoute'
import { ExportWorldRoute } from './routes/ExportWorldRoute'
import { InboxMessageDetailsRoute } from './routes/InboxMessageDetailsRoute'
import { InboxRoute } from './routes/InboxRoute'
import { InboxSettingsRoute } from './routes/InboxSettingsRoute'
import { MobileDataBlockedModalRoute } from './routes/MobileDataBlockedModalRoute'
import { OnlinePlayWarningTransientRoute } from './routes/OnlinePlayWarningTransientRoute'
import { PlayScreenRoute } from './routes/PlayScreenRoute'
import { PlayerBannedModalRoute } from './routes/PlayerBannedModalRoute'
import { ProfileRoute } from './routes/ProfileRoute'
import { QuickWorldCreationRoute } from './routes/QuickWorldCreationRoute'
import { RenderDistanceWarningRoute } from './routes/RenderDistanceWarningRoute'
import { ReportPlayerRoute } from './routes/ReportPlayerRoute'
import { ScreenshotDetailsRoute } from './routes/ScreenshotDetailsRoute'
import { ScreenshotGalleryRoute } from './routes/ScreenshotGalleryRoute'
import { SeedTemplatesRoute } from './routes/SeedTemplatesRoute'
import {
  FirstTimeSignInRoute,
  SignInAchievementsRoute,
  SignInAddFriendRoute,
  SignInDressingRoomRoute,
  SignInMarketplaceRoute,
  SignInPlayOnServerRoute,
  SignInSavePurchasesRoute,
  SignInWorldsFriendsServersRoute,
} from './routes/SignInPromptRoutes'
import {
  TouchControlSelectionRoute,
  WorldStartupTouchControlSelectionRoute,
} from './routes/TouchControlSelectionRoute'
import { VantalsNewStoryImageSelectRoute } from './routes/VantalsNewStoryImageSelectRoute'
import { VantalsNewStoryRoute } from './routes/VantalsNewStoryRoute'
import { VantalsPDPRoute } from './routes/VantalsPDPRoute'
import { VantalsPlanPickerRoute } from './routes/VantalsPlanPickerRoute'
import { VantalsPurchaseSubscriptionRoute } from './routes/VantalsPurchaseSubscriptionRoute'
import { VantalsStoriesCommentsRoute } from './routes/VantalsStoriesCommentsRoute'
import { VantalsStoriesReportFeedItemRoute } from './routes/VantalsStoriesReportFeedItemRoute'
import { VantalsStoriesRoute } from './routes/VantalsStoriesRoute'
import { VantalsStoriesScreenshotGalleryRoute } from './routes/VantalsStoriesScreenshotGalleryRoute'
import { VantalsStoriesSettingsRoute } from './routes/VantalsStoriesSettingsRoute'
import { VantalsStoryEntryRoute } from './routes/VantalsStoryEntryRoute'
import { VantalsStoryOptInRoute } from './routes/VantalsStoryOptInRoute'
import { VantalsStoryShareLinkModalRoute } from './routes/VantalsStoryShareLinkModalRoute'

/**
 * Spread into a row, this adds its transitionComponent to the row's own properties, so whatever is
 * added here reaches all rows that spread it. In a spread the later key wins: a row that wants
 * another transition must name it after the spread, not before. A few rows, such as
 * '/vantals-stories-settings/:vantalId?', spread none of the three objects and so pass no
 * transitionComponent at all.
 */
const slide = { transitionComponent: RouteSlideTransition }
/**
 * The look of a dialog is independent of being an interruption. '/player-report' uses this
 * transition but is not among the notices, while the mobile data notice is among them and uses
 * slidingDialog instead. Changing a row's transition therefore leaves the interruptions list as it
 * is, and a new dialog does not join that list by its look.
 */
const dialog = { transitionComponent: RouteDialogTransition }
/**
 * Shared by the sign-in prompts, the account unlink screen and the mobile data notice. What
 * concerns a single screen stays in its row: '/sign-in-achievements' sets unmountOnPush beside the
 * spread, and moving that flag in here would give it to all the other prompts too.
 */
const slidingDialog = { transitionComponent: RouteDialogSlideTransition }

/** Whoever has answered one goes on with what they were at. */
const notices = {
  announcement: '/announcement-modal/:id',
  mobileData: '/mobile-data-blocked-modal/show-modal',
  renderDistance: '/render-distance-warning-modal',
  ban: '/player-banned-modal',
}
/**
 * Holds the four patterns as written, parameters included, so the announcement stands here as
 * '/announcement-modal/:id' and not as the path of one announcement. The table's rows take their
 * route from the same notices object, which keeps the two from drifting apart when a path changes.
 * A new notice needs both an entry there and a row below, for an entry alone would name a path
 * without a screen. Made outside App, the array is the same one on every render.
 */
const interruptions = Object.values(notices)

/** All screens. The first row that fits a path shows; paths that fit none are the game's own. */
const routeTable: readonly (RouteProps | RedirectProps)[] = [
  { route: '/achievements/:tab?', component: AchievementsRoute, ...slide },
  { route: '/achievement-detail/:id', component: AchievementDetailsRoute, ...slide },
  { route: '/quick-create-new-world/mode', component: QuickWorldCreationRoute.Mode, ...slide },
  {
    route: '/quick-create-new-world/survival/difficulty',
    component: QuickWorldCreationRoute.Difficulty,
    ...slide,
  },
  {
    route: '/quick-create-new-world/:mode/:difficulty/touch-control-selection',
    component: QuickWorldCreationRoute.TouchControlSelection,
    ...slide,
  },
  { route: '/create-new-world/seed-templates', component: SeedTemplatesRoute, ...slide },
  { route: '/create-new-world/:tab/:worldTemplateId?', component: CreateNewWorldRoute, ...slide },
  // The game can name a pack in the query.
  { from: '/create-new-world', to: '/create-new-world/general', keepQuery: true },
  {
    route: '/play/touch-control-selection/:id',
    component: WorldStartupTouchControlSelectionRoute,
    ...slide,
  },
  { route: '/vantals-pdp', component: VantalsPDPRoute, ...slide },
  { route: '/vantals-plan-picker', component: VantalsPlanPickerRoute, ...slide },
  { route: '/play/servers/add', component: ExternalServerForm, ...slide },
  { route: '/play/:tab/:id?/:type?', component: PlayScreenRoute, ...slide },
  {
    route: '/play/servers/:id/:type/edit',
    component: ExternalServerForm,
    ...slide,
    visitOf: 'id',
  },
  {
    route: '/online-play-warning/:type/:id?',
    component: OnlinePlayWarningTransientRoute,
    ...slide,
  },
  { from: '/play', to: '/play/all' },
  { route: notices.mobileData, component: MobileDataBlockedModalRoute, ...slidingDialog },
  { route: notices.renderDistance, component: RenderDistanceWarningRoute, ...dialog },
  { route: '/touch-control-selection', component: TouchControlSelectionRoute, ...slide },
  { route: '/vantals-choose-vantal/:tab', component: ChooseVantalRoute, ...slide },
  { route: '/vantals-choose-slot/:id', component: ChooseSlotRoute, ...slide, visitOf: 'id' },
  {
    route: '/vantals-stories/:tab/:vantalId?',
    component: VantalsStoriesRoute,
    ...slide,
    visitOf: 'vantalId',
  },
  { from: '/vantals-stories', to: '/vantals-stories/feed' },
  {
    route: '/vantals-story-comments/:id/:vantalId?',
    component: VantalsStoriesCommentsRoute,
    ...slide,
    visitOf: 'id',
  },
  {
    route: '/vantals-story-entry-route/:tab/:vantalId?',
    component: VantalsStoryEntryRoute,
    visitOf: 'vantalId',
  },
  { from: '/vantals-story-entry-route', to: '/vantals-story-entry-route/feed' },
  {
    route: '/vantals-story-opt-in/:detailPane/:vantalId',
    component: VantalsStoryOptInRoute,
    ...slide,
    visitOf: 'vantalId',
  },
  {
    route: '/vantals-story-share-link-modal-route/:vantalId?',
    component: VantalsStoryShareLinkModalRoute,
    ...slide,
    visitOf: 'vantalId',
  },
  {
    route: '/vantals-new-story/image-select/:vantalId?',
    component: VantalsNewStoryImageSelectRoute,
    ...slide,
  },
  {
    route: '/vantals-new-story/screenshot-gallery/:vantalId?',
    component: VantalsStoriesScreenshotGalleryRoute,
    ...slide,
    unmountOnPush: true,
  },
  {
    route: '/vantals-new-story/:vantalId?',
    component: VantalsNewStoryRoute,
    ...slide,
    visitOf: 'vantalId',
  },
  { route: notices.announcement, component: AnnouncementModalRoute, ...dialog },
  {
    route: '/vantals-stories-report-feed-item/:postType/:vantalId?',
    component: VantalsStoriesReportFeedItemRoute,
    visitOf: 'postId',
  },
  {
    route: '/vantals-stories-settings/:vantalId?',
    component: VantalsStoriesSettingsRoute,
    visitOf: 'vantalId',
  },
  { route: notices.ban, component: PlayerBannedModalRoute, ...dialog },
  { route: '/player-report', component: ReportPlayerRoute, ...dialog, visitOf: 'zuid' },
  {
    route: '/sign-in-achievements',
    component: SignInAchievementsRoute,
    ...slidingDialog,
    unmountOnPush: true,
  },
  { route: '/sign-in-add-friend', component: SignInAddFriendRoute, ...slidingDialog },
  { route: '/sign-in-play-on-server', component: SignInPlayOnServerRoute, ...slidingDialog },
  { route: '/sign-in-save-purchases', component: SignInSavePurchasesRoute, ...slidingDialog },
  { route: '/sign-in-dressing-room', component: SignInDressingRoomRoute, ...slidingDialog },
  { route: '/sign-in-marketplace', component: SignInMarketplaceRoute, ...slidingDialog },
  {
    route: '/sign-in-worlds-friends-servers',
    component: SignInWorldsFriendsServersRoute,
    ...slidingDialog,
  },
  { route: '/first-time-sign-in', component: FirstTimeSignInRoute, ...slidingDialog },
  { route: '/inbox/:tab', component: InboxRoute, ...slide },
  { from: '/inbox', to: '/inbox/news' },
  { route: '/inbox-settings', component: InboxSettingsRoute, ...slide },
  {
    route: '/message/:messageId',
    component: InboxMessageDetailsRoute,
    ...slide,
    visitOf: 'messageId',
  },
  {
    route: '/edit-world/:id/:tab/:worldTemplateId?',
    component: EditWorldRoute,
    ...slide,
    visitOf: 'id',
  },
  // The game can name a pack in the query.
  { from: '/edit-world/:id', to: '/edit-world/:id/general', keepQuery: true },
  {
    route: '/vantals-create-preview-with-only-one-subscription',
    component: CreatePreviewVantalWithOnlyOneSubscriptionRoute,
  },
  {
    route: '/vantals-purchase-subscription/:subscription',
    component: VantalsPurchaseSubscriptionRoute,
    ...slide,
    visitOf: 'subscription',
  },
  { route: '/export-world/:id/:type', component: ExportWorldRoute, ...slide, visitOf: 'id' },
  { route: '/add-friend', component: AddFriendRoute, ...slide },
  { from: '/profile', to: '/profile/overview', keepQuery: true },
  { route: '/profile/:tab', component: ProfileRoute, ...slide },
  { route: '/screenshot-gallery', component: ScreenshotGalleryRoute, ...slide },
  { route: '/screenshot-details/:id/:sort/:filter', component: ScreenshotDetailsRoute, ...slide },
  { route: '/account-unlink', component: AccountUnlinkRoute, ...slidingDialog },
]

/** The page of every screen outside a running world. */
export function App() {
  // The map keeps the table's order, on which matching rests: '/play/servers/add' would also fit
  // '/play/:tab/:id?/:type?', with 'servers' as tab and 'add' as id, so its row must come first.
  // The same holds for '/create-new-world/seed-templates' before the row with :tab. Having a route
  // key tells a screen from a redirect, and the pattern doubles as React key, so no two rows may
  // share one. The default route is itself a redirect row and ends at '/create-new-world/general'.
  // InputLegend stands outside the rows and belongs to no single screen.
  return (
    <Application
      scalingMode="legacy"
      defaultRoute="/create-new-world"
      interruptions={interruptions}
      errorComponent={ErrorModal}
      semanticCollection={vanillaCollection}
    >
      {routeTable.map((row) =>
        'route' in row ? <Route key={row.route} {...row} /> : <Redirect key={row.from} {...row} />,
      )}
      <InputLegend />
    </Application>
  )
}
