import { useSemanticColors } from '@pallix/semantic-tokens'
import { useLocalization } from '@vanilla/engine'
import { clsx } from 'clsx'
import type { ReactNode } from 'react'
import { VanillaTextField } from '../../components/VanillaTextField'
import { useNumberCheck } from '../../hooks'
import styles from './ExternalServerForm.module.css'
import { DEFAULT_PORT, MAX_PORT, type Field, type ServerFields } from './useServerFields'

interface FieldsProps extends Pick<ServerFields, 'name' | 'address' | 'port'> {
  /** Stands below the fields. */
  children?: ReactNode
}

export function Fields({ name, address, port, children }: FieldsProps) {
  const { t } = useLocalization('PlayScreen.serverTab.serverForm')
  const { background, border } = useSemanticColors('neutral80')
  return (
    <div className={clsx(styles.fields, background.base, border.base)}>
      <VanillaTextField
        {...name}
        filterProfanity
        label={t('.serverNameLabel')}
        placeholder={t('.serverNamePlaceholder')}
      />
      <VanillaTextField
        {...address}
        filterProfanity
        label={t('.serverAddressLabel')}
        placeholder={t('.serverAddressPlaceholder')}
      />
      <ServerPortField {...port} />
      {children}
    </div>
  )
}

function ServerPortField(port: Field) {
  const { t } = useLocalization('PlayScreen.serverTab.serverForm')
  const check = useNumberCheck({
    fallback: DEFAULT_PORT,
    max: MAX_PORT,
    invalidText: t('.serverPortInvalidValue', [String(DEFAULT_PORT)]),
    outOfRangeText: t('.serverPortNotWithinRange', [String(MAX_PORT)]),
  })
  return <VanillaTextField {...port} isNumber label={t('.serverPortLabel')} onBlur={check} />
}
