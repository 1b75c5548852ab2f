import { Form, Typography, type TypographyType } from '@pallix/ui'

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
    <Form>
      {types.map((type) => (
        <Typography key={type} type={type}>
          {type}: Create New World 0123456789 ÄÖÜ é ñ 世界 العالم
        </Typography>
      ))}
      <Typography.List items={['A bulleted text', 'and another']} />
      <Typography.FormattingCodes type="body">
        {'Plain, §agreen, §c§lbold red§r and §oslanted'}
      </Typography.FormattingCodes>
    </Form>
  )
}
