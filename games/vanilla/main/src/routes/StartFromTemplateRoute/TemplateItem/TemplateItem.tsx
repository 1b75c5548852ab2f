import { TemplateCard } from './TemplateCard'
import { TemplateListItem } from './TemplateListItem'
import type { TemplateProps } from './useTemplateData'

interface TemplateItemProps extends TemplateProps {
  isNarrow: boolean
}

/** A template to choose. It says and does the same in both forms. */
export const TemplateItem = ({ isNarrow, ...props }: TemplateItemProps) =>
  isNarrow ? <TemplateListItem {...props} /> : <TemplateCard {...props} />
