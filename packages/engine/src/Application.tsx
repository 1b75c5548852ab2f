/*
 * Builds the tree of providers in which a page's routes run. Under the semantic tokens stand the
 * drivers through which facets, queries and commands reach the game, then language, device,
 * screen, sound and scaling, then the error boundary, and inside it the router, narration, modals
 * and finally the routes. Answers flow down this tree, and a path is matched only once the
 * providers above have drawn their children. A failing screen is replaced at the boundary, so the
 * providers outside it stay mounted.
 */
import type { ComponentType, ReactNode } from 'react'
import { CQRSDriverProvider } from '@pallix/cqrs'
import { DEFAULT_KEYBOARD_GAMEPAD_MAP, type KeyboardGamepadMap } from '@pallix/gamepad-visual'
import { ModalManager } from '@pallix/modal-manager'
import { Redirect, Switch } from '@pallix/router'
import {
  SemanticCollectionsManager,
  SemanticTokensProvider,
  type SemanticTokensProviderProps,
} from '@pallix/semantic-tokens'
import { Modal, Tooltip } from '@pallix/ui'
import { SharedFacetDriverProvider } from '@pallix/vessa'
import { trigger } from './bridge'
import { ControllerSpecificButtonTranslationsProvider } from './buttonNames/ControllerSpecificButtonTranslationsProvider'
import { requestCommands, requestQuery } from './cqrsDrivers'
import { ErrorBoundary, type ErrorBoundaryProps } from './error/ErrorBoundary'
import { requestFacet } from './facetDriver'
import { FunctionalTestsInstrumentation } from './FunctionalTestsInstrumentation'
import { GamepadPolyfillInitializer } from './GamepadPolyfillInitializer'
import {
  DeviceInformationEngineProvider,
  FeatureFlagsEngineProvider,
  LocalizationEngineProvider,
  NarratorEngineProvider,
  RenderTrackingEngineProvider,
  SafeZoneEngineProvider,
  SoundEngineProvider,
  SplitScreenEngineProvider,
  TextFieldEngineProvider,
  UIEngineProvider,
  type DeviceInformationEngineProviderProps,
  type UIEngineProviderProps,
} from './providers'
import { RouterEngineProvider, type RouterEngineProviderProps } from './router/RouterEngineProvider'

/**
 * Only `defaultRoute` is required. `Application` fills in some of the others; `interruptions`,
 * `errorComponent`, `dismissTimeout` and `semanticCollection` go on as undefined, which leaves the
 * choice to their receivers.
 */
export interface ApplicationProps {
  /** Routes and redirects in matching order, and what shows beside every one of them. */
  children?: ReactNode
  /** Where "/" leads, unless a route claims it. */
  defaultRoute: string
  interruptions?: RouterEngineProviderProps['interruptions']
  /** Drawn in place of the page after a screen failed. */
  errorComponent?: ErrorBoundaryProps['errorComponent']
  /** Milliseconds until the page goes back after such a failure. */
  dismissTimeout?: number
  scalingMode?: UIEngineProviderProps['scalingMode']
  keyboardGamepadMap?: KeyboardGamepadMap
  semanticCollection?: SemanticTokensProviderProps['collection']
  /**
   * Spread onto the provider as they are; `children` is left out because the tree below supplies
   * them.
   */
  deviceInformationOptions?: Omit<DeviceInformationEngineProviderProps, 'children'>
  shouldUseNarrationQueueSystem?: boolean
  /** Stands around the routes; they wait until it draws its children. */
  wrapperComponent?: ComponentType<{ children?: ReactNode }>
}

/**
 * Declared once at module level to keep its identity: a component created during a render would be
 * a new type each time, and React would remount all routes below it.
 */
const PassThrough = ({ children }: { children?: ReactNode }) => <>{children}</>

/**
 * Chosen when the module loads, not at each render, so the component type can't change under a
 * mounted page.
 */
const TestInstrumentation = import.meta.env.DEV ? FunctionalTestsInstrumentation : PassThrough

/** The game takes this as the page being idle and may stop updating the view. */
const reportNotFound = () => void trigger('core:routing:not-found')

/**
 * The root of a page. The order of the providers decides the order in which the game is asked: most
 * of them draw nothing below them until the game has answered.
 */
export function Application({
  children,
  defaultRoute,
  interruptions,
  errorComponent,
  dismissTimeout,
  scalingMode = 'default',
  keyboardGamepadMap = DEFAULT_KEYBOARD_GAMEPAD_MAP,
  semanticCollection,
  deviceInformationOptions = {},
  shouldUseNarrationQueueSystem = false,
  wrapperComponent: Wrapper = PassThrough,
}: ApplicationProps) {
  // The first match wins, so the redirect comes last and a child that claims "/" goes before it.
  // With `defaultRoute` "/home", "/" leads to "/home", while an unknown "/settings" matches
  // nothing and calls `reportNotFound`.
  const routes = (
    <Switch onNotFound={reportNotFound}>
      {children}
      <Redirect key="default-redirect" from="/" to={defaultRoute} />
    </Switch>
  )

  // All of this lies below the error boundary and goes down together when a screen fails. The
  // instrumentation stands inside the router and focus providers because it asks for the focused
  // item. `Tooltip.Root` is a sibling of the wrapper, so a wrapper that holds back the routes
  // doesn't hold back tooltips.
  const screens = (
    <TextFieldEngineProvider>
      <RouterEngineProvider keyboardGamepadMap={keyboardGamepadMap} interruptions={interruptions}>
        <NarratorEngineProvider shouldUseQueueSystem={shouldUseNarrationQueueSystem}>
          <Modal.FocusManager>
            <RenderTrackingEngineProvider>
              <ModalManager>
                <TestInstrumentation>
                  <Wrapper>{routes}</Wrapper>
                </TestInstrumentation>
                <Tooltip.Root />
              </ModalManager>
            </RenderTrackingEngineProvider>
          </Modal.FocusManager>
        </NarratorEngineProvider>
      </RouterEngineProvider>
    </TextFieldEngineProvider>
  )

  // The drivers must enclose whatever asks the game. Localization comes before the other engine
  // providers, which makes the language the first request, and it must enclose the button names,
  // which are translated with it. The boundary catches only what fails within `screens`, not in
  // the providers around it.
  return (
    <SemanticCollectionsManager>
      <SemanticTokensProvider collection={semanticCollection}>
        <SharedFacetDriverProvider value={requestFacet}>
          <CQRSDriverProvider queryDriver={requestQuery} commandsDriver={requestCommands}>
            <LocalizationEngineProvider>
              <ControllerSpecificButtonTranslationsProvider>
                <GamepadPolyfillInitializer>
                  <DeviceInformationEngineProvider {...deviceInformationOptions}>
                    <SplitScreenEngineProvider>
                      <SafeZoneEngineProvider>
                        <FeatureFlagsEngineProvider>
                          <SoundEngineProvider>
                            <UIEngineProvider scalingMode={scalingMode}>
                              <ErrorBoundary
                                errorComponent={errorComponent}
                                dismissTimeout={dismissTimeout}
                              >
                                {screens}
                              </ErrorBoundary>
                            </UIEngineProvider>
                          </SoundEngineProvider>
                        </FeatureFlagsEngineProvider>
                      </SafeZoneEngineProvider>
                    </SplitScreenEngineProvider>
                  </DeviceInformationEngineProvider>
                </GamepadPolyfillInitializer>
              </ControllerSpecificButtonTranslationsProvider>
            </LocalizationEngineProvider>
          </CQRSDriverProvider>
        </SharedFacetDriverProvider>
      </SemanticTokensProvider>
    </SemanticCollectionsManager>
  )
}
