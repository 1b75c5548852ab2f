/*
 * Builds the list of ways to a new world and the actions behind them: creating one, starting from
 * a template and importing a file. The list is a facet, since whether the game runs on a desktop
 * is one too, while the feature flag is a plain value. Each action reports its button to telemetry
 * before it navigates or starts the import. The two navigation hooks are exported, so the same
 * actions can be used without the list.
 */
import { deviceInformationFacet } from '@pallix/engine'
import { useLocalization } from '@pallix/localization'
import { useRouterAPI } from '@pallix/router'
import type { ButtonVariant } from '@pallix/ui'
import { useFacetCallback, useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import {
  AsyncStatefulFunctionState,
  FeatureFlag,
  isPreviewBuildSelector,
  useFeatureFlag,
  userAccountFacet,
  worldTransferFacet,
} from '@vanilla/engine'
import { useButtonTelemetry } from '@vanilla/ui'
import { useCallback } from 'react'
import { startFromTemplatePath } from '../../../helper/paths'
import { SCREEN_ANALYTICS_ID, StartFromTemplateTabValues } from '../../../helper/playScreen'
import { useIsDesktop } from '../../../hooks'
import importWorldIcon from '../../../images/play/import-world-icon.png'

/** A way to a new world, as a button of the header or of the message that there are no worlds. */
export interface NavigationButton {
  variant?: ButtonVariant
  text: string
  /** Spoken last. */
  narrationSuffix: string
  onClick: () => void
  gamepadAlias?: string
  imgSrc?: string
  /** The label, if not given. */
  inputLegend?: string
}

/**
 * The same constant is set as gamepadAlias on the create button below, so code that refers to that
 * button by alias should import it and not repeat the string.
 */
export const CREATE_NEW_WORLD_ALIAS = 'play-cnw-button'

export interface TemplateNavigation {
  /** Preview builds have no templates: this says so. */
  templatesNotAvailableInPreview: () => void
}

/**
 * The order of the list is fixed: create, then template, then import. A desktop with the template
 * button allowed gets all three; without a desktop and with the flag on, just the create button is
 * left.
 */
export function useNavigationButtons(
  templateNavigation: TemplateNavigation,
): Facet<readonly NavigationButton[]> {
  const { t } = useLocalization('PlayScreen.AllWorldsTab.ButtonHeader')
  // The flag is worded negatively: when it is on, the template button goes away.
  const hasTemplates = !useFeatureFlag(FeatureFlag.NewPlayScreenWithoutTemplateButton)
  const createNewWorld = useNavigateToCreateNewWorld()
  const createFromTemplate = useNavigateToCreateFromTemplate(templateNavigation)
  const importWorld = useImportWorld()

  const isDesktop = useIsDesktop()
  return useFacetMap(
    (isDesktop) => {
      // A new array on each run, so the pushes below can't pile up entries from an earlier run.
      const buttons: NavigationButton[] = [
        {
          variant: 'primary',
          text: t('.createNewWorld'),
          narrationSuffix: t('.createNewWorldNarration'),
          gamepadAlias: CREATE_NEW_WORLD_ALIAS,
          onClick: createNewWorld,
        },
      ]
      if (hasTemplates) {
        buttons.push({
          variant: 'secondary',
          text: t('.createFromTemplate'),
          narrationSuffix: t('.createFromTemplateNarration'),
          onClick: createFromTemplate,
        })
      }
      if (isDesktop) {
        buttons.push({
          variant: 'secondary',
          text: t('.importWorld'),
          narrationSuffix: t('.importWorldNarration'),
          imgSrc: importWorldIcon,
          onClick: importWorld,
        })
      }
      return buttons
    },
    [t, hasTemplates, createNewWorld, createFromTemplate, importWorld],
    [isDesktop],
  )
}

export function useNavigateToCreateNewWorld() {
  const { push } = useRouterAPI()
  const reportButton = useButtonTelemetry()
  // Memoized because the function is a dependency of the button list, which would otherwise get a
  // new mapping on each render.
  return useCallback(() => {
    reportButton({ button: 'CreateNewWorld', screen: SCREEN_ANALYTICS_ID })
    push('/create-new-world')
  }, [reportButton, push])
}

export function useNavigateToCreateFromTemplate({
  templatesNotAvailableInPreview,
}: TemplateNavigation) {
  const { push } = useRouterAPI()
  const reportButton = useButtonTelemetry()
  // The account is listed as a facet but its value isn't read in the callback, hence the
  // underscore. Its place in the list must still match the parameter, as isPreviewBuild comes
  // after it.
  return useFacetCallback(
    ({ isOnline }, _account, isPreviewBuild) =>
      () => {
        // Reported before the preview check, so a press that ends in the message about missing
        // templates counts as well.
        reportButton({ button: 'CreateFromTemplate', screen: SCREEN_ANALYTICS_ID })
        // Returns here, so a preview build never reaches the push below.
        if (isPreviewBuild) return templatesNotAvailableInPreview()
        const { Trovel, OwnedByMe } = StartFromTemplateTabValues
        // The tab to open depends on the connection at hand: Trovel when online, OwnedByMe when
        // offline.
        push(startFromTemplatePath(isOnline ? Trovel : OwnedByMe))
      },
    [reportButton, push, templatesNotAvailableInPreview],
    [
      useSharedFacet(deviceInformationFacet),
      // The game's template screen needs to know whose templates to show.
      useSharedFacet(userAccountFacet),
      useSharedFacet(isPreviewBuildSelector),
    ],
  )
}

/** The game asks for the file, and its progress shows in the modals of the play screen. */
function useImportWorld() {
  const reportButton = useButtonTelemetry()
  return useFacetCallback(
    ({ importWorld }) =>
      () => {
        // A second press can come before the game's own dialog.
        if (importWorld.state === AsyncStatefulFunctionState.InProgress) return
        // Comes after the guard, so a press that is ignored during a running import isn't
        // reported.
        reportButton({ button: 'ImportWorld', screen: SCREEN_ANALYTICS_ID })
        importWorld.run()
      },
    [reportButton],
    [useSharedFacet(worldTransferFacet)],
  )
}
