/*
 * Draws the name, address and port inputs of the server form and holds no state of its own. The
 * texts come in as one facet, and each input reads its own property from it. An edit goes out
 * through change as a partial object, for example { port: '19133' }, which useServerFields merges
 * over what was typed before, so the other two fields keep their texts.
 */
import { useSemanticColors } from '@pallix/semantic-tokens'
import { useFacetMap } from '@pallix/vessa'
import { useLocalization } from '@vanilla/engine'
import { clsx } from 'clsx'
import { useCallback, type ReactNode } from 'react'
import { VanillaTextField } from '../../components/VanillaTextField'
import { useNumberCheck } from '../../hooks'
import styles from './ExternalServerForm.module.css'
import { DEFAULT_PORT, MAX_PORT, type ServerFields } from './useServerFields'

interface FieldsProps extends Pick<ServerFields, 'texts' | 'change'> {
  /** Stands below the fields. */
  children?: ReactNode
}

export function Fields({ texts, change, children }: FieldsProps) {
  const { t } = useLocalization('PlayScreen.serverTab.serverForm')
  const { border } = useSemanticColors('neutral80')
  // Handed to the port field as onBlur, while typing goes straight to change. A half-typed port
  // such as 19 therefore reaches the form state before this check has had a say. The limits are
  // turned into strings because they fill placeholders in the translated messages.
  const checkPort = useNumberCheck({
    fallback: DEFAULT_PORT,
    max: MAX_PORT,
    invalidText: t('.serverPortInvalidValue', [String(DEFAULT_PORT)]),
    outOfRangeText: t('.serverPortNotWithinRange', [String(MAX_PORT)]),
  })
  return (
    <div className={clsx(styles.fields, border.base)}>
      <VanillaTextField
        filterProfanity
        label={t('.serverNameLabel')}
        placeholder={t('.serverNamePlaceholder')}
        value={useFacetMap(({ name }) => name, [], [texts])}
        onChange={useCallback((name: string) => change({ name }), [change])}
      />
      <VanillaTextField
        filterProfanity
        label={t('.serverAddressLabel')}
        placeholder={t('.serverAddressPlaceholder')}
        value={useFacetMap(({ address }) => address, [], [texts])}
        onChange={useCallback((address: string) => change({ address }), [change])}
      />
      <VanillaTextField
        isNumber
        label={t('.serverPortLabel')}
        value={useFacetMap(({ port }) => port, [], [texts])}
        onChange={useCallback((port: string) => change({ port }), [change])}
        onBlur={checkPort}
      />
      {children}
    </div>
  )
}
