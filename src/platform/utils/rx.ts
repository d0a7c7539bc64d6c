// The bundler keeps all that a package's index names, and RxJS's names some two hundred modules.
export { Observable } from 'rxjs/internal/Observable';
export { distinctUntilChanged } from 'rxjs/internal/operators/distinctUntilChanged';
export { map } from 'rxjs/internal/operators/map';
export { scan } from 'rxjs/internal/operators/scan';
export { shareReplay } from 'rxjs/internal/operators/shareReplay';
export { Subject } from 'rxjs/internal/Subject';
