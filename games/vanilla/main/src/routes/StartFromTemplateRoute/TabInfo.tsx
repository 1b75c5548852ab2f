import { useSemanticVariants } from '@pallix/semantic-tokens'
import { Link, Typography } from '@pallix/ui'
import { Panel } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'

export interface TabInfoProps {
  title: string
  description: string
  /** Goes on in the line of the description. */
  link?: { text: string; onClick: () => void }
}

/** Stands above the templates of a tab and says which they are. */
export function TabInfo({ title, description, link }: TabInfoProps) {
  const { dimmer } = useSemanticVariants()
  return (
    <Panel compact border>
      <Spacing size={2} />
      <Typography type="header5A">{title}</Typography>
      <Spacing size={2} />
      <Typography type="captionShort" variant={dimmer} whiteSpace="preWrap">
        <span cohinline>
          {description}
          {link && (
            <>
              {' '}
              <Link withUnderlinePolyfill onClick={link.onClick}>
                {link.text}
              </Link>
            </>
          )}
        </span>
      </Typography>
      <Spacing size={2} />
    </Panel>
  )
}
