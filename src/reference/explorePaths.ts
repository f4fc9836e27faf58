// The pages of the search tab; a node's own path is its "_".
export const routes = {
  _: '/',
  login: { _: '/login' },
  main_tabs: {
    _: '/main-tabs',
    explore: {
      _: '/main-tabs/explore',
      map: { _: '/main-tabs/explore/map' },
      list: { _: '/main-tabs/explore/list' },
      filters: { _: '/main-tabs/explore/filters' },
      ar: { _: '/main-tabs/explore/ar' },
      native_ar: { _: '/main-tabs/explore/native_ar' },
      agent_agency_list: {
        _: '/main-tabs/explore/agent-agency-list',
        agent: {
          _: '/main-tabs/explore/agent-agency-list/agent',
          filter: { _: '/main-tabs/explore/agent-agency-list/agent-filter' },
        },
        agency: { _: '/main-tabs/explore/agent-agency-list/agency' },
      },
      search_city_and_region: { _: '/main-tabs/explore/search_city_and_region' },
    },
    request: { _: '/main-tabs/request' },
    ad: { _: '/main-tabs/ad' },
    profile: { _: '/main-tabs/profile' },
  },
  explore: {
    _: '/',
    choose_region: { _: '/choose-region' },
  },
  profile: {
    _: '/profile',
    option_menu: { _: '/profile/option-menu' },
  },
} as const;

/**
 * The keys follow the segments of each path, with underscores for hyphens, and a key such as _get
 * or _post holds the path for that method. A node can have both, as user does: its own _get and
 * further paths below it. Some paths already carry a query, so another parameter has to be joined
 * with & and not with a question mark. The logout path ends in an equals sign, and the value
 * belongs directly behind it. The last entry, rate_us, is a complete address and would break if
 * the site's address were put before it.
 */
export const urls = {
  // below the server's address, by method
  api: {
    advertisement: {
      filter: { _post: '/api/advertisement/filter?with_banner=1' },
      map_filter: { _post: '/api/advertisement/map-filter?with_banner=1' },
    },
    user: {
      _get: '/api/user',
      logout: { _delete: '/api/user/logout?one_signal_uuid=' },
      agent: {
        filter: { _post: '/api/user/agent/filter' },
      },
    },
    region: {
      find_by_point: { _post: '/api/region/find-by-point' },
    },
  },
  // below the web site's address, but for the last
  urls: {
    privacy_policy: '/landing/app/desktop/pages/privacy-policy.html',
    term_conditions: '/landing/app/desktop/pages/term-conditions.html',
    faq: '/landing/app/desktop/pages/faq.html',
    about_us: '/landing/app/desktop/pages/about-us.html',
    rate_us: 'https://play.google.com/store/apps/details?id=com.varno',
  },
} as const;
