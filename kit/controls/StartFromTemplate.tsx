import { RouteSlideTransition } from '@pallix/ui'
import { CreateNewWorldRoute } from '../../games/vanilla/main/src/routes/CreateNewWorldRoute'
import { StartFromTemplateRoute } from '../../games/vanilla/main/src/routes/StartFromTemplateRoute'

const slide = { transitionComponent: RouteSlideTransition }

/**
 * The screen that starts worlds from templates, which the game still shows in its own design. Its
 * menu goes to the paths that it has there, and its templates to the creation of a world.
 */
export const routes = [
  { from: '/kit/StartFromTemplate', to: '/start-from-template/trovel-pass' },
  { route: '/start-from-template/:tab', component: StartFromTemplateRoute, ...slide },
  { route: '/create-new-world/:tab/:worldTemplateId?', component: CreateNewWorldRoute, ...slide },
]
