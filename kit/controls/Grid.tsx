/*
 * Draws rows of bordered panels from a table of column sizes, each panel labelled with its own
 * sizes, and then a last row that takes up the remaining height. The table is constant, which is
 * why indexes are good enough as keys.
 */
import { GlassPane, Grid, Typography, type NarrowSize, type WideSize } from '@pallix/ui'
import { Panel } from '@pallix/ui-internal'
import { useSemanticColors } from '@pallix/semantic-tokens'

/**
 * Each pair is a wide and a narrow size. In the last group the wide sizes 0, 8 and 4 add up to 12
 * and the narrow ones 2, 6 and 0 to 8. A left-out narrow size is labelled "the same", while 0 is
 * printed as 0, because the label uses ?? and not ||.
 */
const rows: [wideSize: WideSize, narrowSize?: NarrowSize][][] = [
  [[12]],
  [
    [4, 8],
    [4, 4],
    [4, 4],
  ],
  [[3], [6], [3]],
  [
    [0, 2],
    [8, 6],
    [4, 0],
  ],
]

/** Each column names its share of a wide and of a narrow row. */
export default function Grids() {
  const { background } = useSemanticColors('neutral80')
  return (
    <GlassPane>
      <Grid>
        {rows.map((columns, row) => (
          <Grid.Row key={row}>
            {columns.map(([wideSize, narrowSize], column) => (
              <Grid.Column key={column} wideSize={wideSize} narrowSize={narrowSize}>
                <Panel border>
                  <Typography type="body">{`${wideSize} or ${narrowSize ?? 'the same'}`}</Typography>
                </Panel>
              </Grid.Column>
            ))}
          </Grid.Row>
        ))}
        <Grid.Row fullHeight>
          <Grid.Column wideSize={12} narrowSize={8}>
            <fast-div className={background.base} style={{ flex: '1', padding: '2.4rem' }}>
              <Typography type="body">All the height that is left</Typography>
            </fast-div>
          </Grid.Column>
        </Grid.Row>
      </Grid>
    </GlassPane>
  )
}
