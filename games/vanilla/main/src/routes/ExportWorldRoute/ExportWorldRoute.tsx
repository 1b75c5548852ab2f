/*
 * Shows the form for exporting a world, either as a regular export or as a template, depending on
 * the route's `type`. The choices, the call to the game and its result live in `useExport`; the
 * components here show that state and pass changes back through its setters. Cancelling and going
 * back share one `leave`, which also clears the export result. While the game is exporting, a
 * modal is mounted beside the form and not in place of it, so the form stays mounted underneath.
 */
import { useLocalization } from '@pallix/localization'
import { joinNarration, Narration, NarrationContext } from '@pallix/narrator'
import { useRouteParams } from '@pallix/router'
import { useSemanticColors } from '@pallix/semantic-tokens'
import { Banner, SectionHeader, Switch } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetMap, With } from '@pallix/vessa'
import {
  ExportType,
  ExportWorldStatus,
  FeatureFlag,
  useFeatureFlag,
  worldOperationsFacet,
} from '@vanilla/engine'
import { clsx } from 'clsx'
import { ExportingWorldModal } from '../../components/ExportingWorldModal'
import { FormScreen } from '../../components/FormScreen'
import { MountWhile } from '../../components/MountWhile'
import { Buttons } from './Buttons'
import styles from './ExportWorldRoute.module.css'
import { useExport, type ExportOptions } from './useExport'

/** Asks how a world is to be written into a file, and has the game do it. */
export function ExportWorldRoute() {
  const { t } = useLocalization('EditWorld.exportWorldFlow')
  const { background, border } = useSemanticColors('neutral')
  // The cast checks nothing at run time. A `type` other than `ExportType.Regular` gives the
  // template form, with its title, narration and additional switches.
  const isRegularExport = useFacetMap(
    ({ type }) => (type as ExportType) === ExportType.Regular,
    [],
    [useRouteParams<{ type: string }>()],
  )
  // `errorTitle` holds undefined while there is no error, and the banner and its narration appear
  // only once it holds a title.
  const { options, errorTitle, startExport, leave } = useExport(isRegularExport)
  return (
    <>
      <FormScreen
        gamepadAlias="export-world-flow"
        title={useFacetMap(
          (isRegular) => t(isRegular ? '.exportWorldLabel' : '.exportWorldTemplateLabel'),
          [t],
          [isRegularExport],
        )}
        narrationText={useFacetMap(
          (isRegular) => t(isRegular ? '.exportWorldNarration' : '.exportWorldTemplateNarration'),
          [t],
          [isRegularExport],
        )}
        onBack={leave}
        buttons={
          <Buttons
            exportCallback={startExport}
            cancelCallback={leave}
            isRegularExport={isRegularExport}
          />
        }
      >
        {(buttons) => (
          <>
            <With data={errorTitle}>
              {(title) => (
                <>
                  {/* The focus comes back to the button meanwhile, which must not drown it. */}
                  <Narration text={title} interruptible={false} />
                  <Spacing size={2} />
                  <div className={clsx(styles.box, border.base)}>
                    <Banner role="noticeTint">
                      <Banner.Text>{title}</Banner.Text>
                    </Banner>
                  </div>
                </>
              )}
            </With>
            <Spacing size={2} />
            <NarrationContext
              text={joinNarration(
                t('.headerTitle'),
                t('.exportationSettingsGroup'),
                t('.headerDescription'),
              )}
            >
              <div className={clsx(styles.box, background.base, border.base)}>
                <SectionHeader title={t('.headerTitle')} description={t('.headerDescription')} />
                <ClearPlayerDataSwitch {...options} />
                <Mount when={isRegularExport} condition={false}>
                  <TemplateSwitches {...options} />
                </Mount>
                {buttons}
              </div>
            </NarrationContext>
            <Spacing size={2} />
          </>
        )}
      </FormScreen>
      <MountWhile
        game={worldOperationsFacet}
        holds={({ exportWorldStatus }) => exportWorldStatus === ExportWorldStatus.Exporting}
      >
        <ExportingWorldModal.Component />
      </MountWhile>
    </>
  )
}

/**
 * Locked for a regular export of a hardcore world, where the description gives the reason. Locking
 * does not reset the value: if it was already true, `startExport` still leaves out the
 * `ClearPlayerData` flag while `mustKeepPlayerData` holds.
 */
function ClearPlayerDataSwitch({ clearPlayerData, mustKeepPlayerData }: ExportOptions) {
  const { t } = useLocalization('EditWorld.exportWorldFlow')
  const [value, setValue] = clearPlayerData
  return (
    <Switch
      title={t('.clearPlayerDataTitle')}
      description={useFacetMap(
        (mustKeep) =>
          t(
            mustKeep
              ? '.clearPlayerDataDescription.alreadyInHardcoreMode'
              : '.clearPlayerDataDescription',
          ),
        [t],
        [mustKeepPlayerData],
      )}
      value={value}
      onChange={setValue}
      disabled={mustKeepPlayerData}
    />
  )
}

/**
 * Mounted only while the export is not a regular one. The two choices are independent: hardcore
 * adds a flag, and the template switch picks the call. With both on, the game gets
 * `exportWorldAsTemplate` with `ForceHardcoreMode`; with both off and player data kept, it gets
 * `exportWorld` with `None`.
 */
function TemplateSwitches({ forceHardcoreMode, exportAsTemplate }: ExportOptions) {
  const { t } = useLocalization('EditWorld.exportWorldFlow')
  // Facet and setter belong to `useExport`, so a choice outlasts the unmounting of these switches.
  // Both start as false, which is what a regular export uses when they were never shown.
  const [isHardcore, setHardcore] = forceHardcoreMode
  const [isTemplate, setTemplate] = exportAsTemplate
  return (
    <>
      {useFeatureFlag(FeatureFlag.HardcoreMode) && (
        <Switch
          title={t('.exportHardcoreModeTitle')}
          description={t('.exportHardcoreModeDescription')}
          value={isHardcore}
          onChange={setHardcore}
        />
      )}
      <Switch
        title={t('.exportAsTemplateTitle')}
        description={t('.exportAsTemplateDescription')}
        value={isTemplate}
        onChange={setTemplate}
      />
    </>
  )
}
