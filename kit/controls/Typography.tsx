/*
 * Writes the same sample line in each listed text type, with digits, accents, Chinese and Arabic,
 * followed by a bulleted list and a text with formatting codes.
 */
import { Form, Typography, type TypographyType } from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import { Ground } from '../Ground'

/**
 * `satisfies` rejects a name that is no text type, but does not notice one left out, so a new type
 * has to be added here by hand.
 */
const types = [
  'header1',
  'header2',
  'header3',
  'header4A',
  'header4B',
  'header5A',
  'header5B',
  'sectionHeader',
  'subtitle1',
  'subtitle2',
  'primaryButton',
  'secondaryButton',
  'body',
  'paragraphs',
  'captionShort',
  'captionLong',
  'captionTiny',
] satisfies TypographyType[]

export default function TypographyKit() {
  return (
    <Ground>
      <ScrollView>
        <Form>
          {types.map((type) => (
            <Typography key={type} type={type}>
              {type}: Create New World 0123456789 ÄÖÜ é ñ 世界 العالم
            </Typography>
          ))}
          <Typography.List items={['A bulleted text', 'and another']} />
          <Typography.FormattingCodes type="body">
            {'Plain, §agreen, §cred§r and §khidden'}
          </Typography.FormattingCodes>
        </Form>
      </ScrollView>
    </Ground>
  )
}
