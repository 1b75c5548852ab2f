import { useLocalization } from '@pallix/localization'
import { useFacetMap, type Facet } from '@pallix/vessa'
import { useOwnQuery } from '../../hooks'

export interface ReportedPlayer {
  gamertag: string
  zuid: string
  uuid: string
  isFriend: boolean
}

/** Whom the address names. The game takes "0" for an id that is not known. */
export function useReportedPlayer(): Facet<ReportedPlayer> {
  const { t } = useLocalization('ReportPlayerRoute')
  return useFacetMap(
    (query) => ({
      gamertag: query.get('gamertag') ?? t('.unknownGamertag'),
      zuid: query.get('zuid') ?? '0',
      uuid: query.get('uuid') ?? '0',
      isFriend: query.get('isFriend') === 'true',
    }),
    [t],
    [useOwnQuery('/player-report')],
  )
}
