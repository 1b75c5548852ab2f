/*
 * Sets up the application around the list of controls. A row with a `route` key becomes a route
 * and any other row a redirect, while `/kit` shows the names to choose from.
 */
import { Application, Route } from '@pallix/engine'
import { Redirect, useRouterAPI } from '@pallix/router'
import { ErrorModal, InputLegend, Typography } from '@pallix/ui'
import { vanillaCollection } from '@vanilla/tokens'
import { controls } from './controls'
import styles from './Kit.module.css'

/** The control kit's own page: a list of all controls, and a route for each. */
export function Kit() {
  return (
    <Application
      scalingMode="legacy"
      defaultRoute="/kit"
      errorComponent={ErrorModal}
      semanticCollection={vanillaCollection}
    >
      <Route route="/kit" component={Contents} />
      {controls.flatMap(({ routes }) =>
        routes.map((row) =>
          'route' in row ? (
            <Route key={row.route} {...row} />
          ) : (
            <Redirect key={row.from} {...row} />
          ),
        ),
      )}
      <InputLegend />
    </Application>
  )
}

/**
 * The pushed path fits the route that `controls` builds from the same name. Its optional `:screen`
 * part is left out, so a control opens without a particular screen.
 */
function Contents() {
  const { push } = useRouterAPI()
  return (
    <fast-div className={styles.contents}>
      {controls.map(({ name }) => (
        <fast-div key={name} onClick={() => push(`/kit/${name}`)}>
          <Typography type="body">{name}</Typography>
        </fast-div>
      ))}
    </fast-div>
  )
}
