import type { ComponentType } from 'react'

const files = import.meta.glob<{ default: ComponentType }>('./controls/*.tsx', { eager: true })

/**
 * Every file in `controls` is one entry of the kit: its default export shows a control in its main
 * states, and the file's name is the control's. Open one directly with `/kit/?at=/kit/Name`.
 */
export const controls = Object.entries(files).map(([file, { default: Control }]) => ({
  name: file.slice('./controls/'.length, -'.tsx'.length),
  Control,
}))
