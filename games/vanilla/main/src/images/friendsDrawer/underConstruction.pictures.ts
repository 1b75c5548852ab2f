/*
 * Puts the shared props of the building site into one scene, with the workers, the barrier and the
 * cone set lower, in front of the scaffold and the crane.
 */
import { meadow, stand } from '@build/pictures'
import { barrier, cone, crane, scaffold, worker } from '../buildingSite'

export default {
  'under-construction': stand(meadow(130, 64, 'day'), [
    [scaffold, 22],
    [crane, -20],
    [worker({ clothes: 'orange', right: 'up' }), -12, -2],
    [worker({ clothes: 'blue', skin: 'brown', left: 'out' }), 54, -2],
    [barrier, -48, -4],
    [cone, 38, -4],
  ]),
}
